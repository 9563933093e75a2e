/*
 * Fetches agreements and reshapes them into items with a translated name, a test ID and a press
 * handler that opens the document. The isPreview option decides which of two queries is enabled:
 * the one for agreements still pending on the account, or the one that previews a group for a
 * product category. Whichever list applies then passes through the same mapping. The exported
 * filter lists are ready-made values for the filter parameter.
 */
import { useTranslation } from 'react-i18next';

import { useGetAgreements, usePreviewAgreements } from '@qvo/providers/api/codegen/account/account';
import type { Agreement } from '@qvo/providers/api/codegen/models';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { openUrl } from '@qvo/utils/links/openUrl';

const { PRIVACY_POLICY, PRIVACY_NOTICE, ESIGN_CONSENT_AGREEMENT } = AgreementType;
const PRIVACY_AGREEMENTS = [PRIVACY_POLICY, PRIVACY_NOTICE];

/**
 * The three lists differ only in their second entry, the terms document; consent comes first and
 * the privacy pair last.
 */
export const CREATE_ACCOUNT_AGREEMENTS = [
  ESIGN_CONSENT_AGREEMENT,
  AgreementType.TERMS_AND_CONDITIONS,
  ...PRIVACY_AGREEMENTS,
];
export const CREATE_ACCOUNT_AGREEMENTS_BILLS = [
  ESIGN_CONSENT_AGREEMENT,
  AgreementType.USER_AGREEMENT,
  ...PRIVACY_AGREEMENTS,
];
export const CREATE_ACCOUNT_AGREEMENTS_MOVE_IN = [
  ESIGN_CONSENT_AGREEMENT,
  AgreementType.MOVE_IN_TERMS_AND_CONDITIONS,
  ...PRIVACY_AGREEMENTS,
];

// Whatever else comes is the rent terms, which each pricing has a form of.
const RENT_TERMS = 'termsAndConditions';
/**
 * A type without a row here, such as TERMS_AND_CONDITIONS, is named by the RENT_TERMS key.
 */
const nameKeys: Partial<Record<AgreementType, string>> = {
  ESIGN_CONSENT_AGREEMENT: 'esignConsent',
  MOVE_IN_TERMS_AND_CONDITIONS: 'moveInTermsAndConditions',
  USER_AGREEMENT: 'userAgreement',
  PRIVACY_POLICY: 'privacyPolicy',
  PRIVACY_NOTICE: 'privacyNotice',
};

interface Options {
  params: { filter: AgreementType[] };
  /** Asks what a step is going to ask for, in place of what the account still lacks. */
  isPreview?: boolean;
  /**
   * Sent as the group of the preview request; the account query ignores it.
   */
  previewType?: GetAgreementsGroup;
}

/** The agreements that somebody accepts with a new account, ready to be named and opened. */
export function useGetAgreementsContent({ params, isPreview = false, previewType }: Options) {
  const { t } = useTranslation('agreements');
  const { categoryType } = useProduct();
  // Both hooks run on every render, as React requires, and the enabled flags keep them from both
  // requesting. A preview also waits for categoryType; until that is known this hook starts no
  // request and the list is empty.
  const account = useGetAgreements(params, { query: { enabled: !isPreview } });
  const preview = usePreviewAgreements(
    { categoryType, ...params, group: previewType },
    { query: { enabled: isPreview && Boolean(categoryType) } },
  );
  // Falls back to an empty list while there is no data, so callers can map it at once. They need
  // isFetching and isError to tell that apart from having nothing to accept.
  const pending = (isPreview ? preview.data?.agreements : account.data?.pending) ?? [];

  const toContent = (agreement: Agreement) => {
    // The test ID below is built from this translated name, so it changes with the language and
    // the wording: a name "Privacy Policy" would give "privacy-policy".
    const name = t(nameKeys[agreement.type] ?? RENT_TERMS);
    return {
      ...agreement,
      name,
      testID: name.replaceAll(' ', '-').toLowerCase(),
      // Does nothing when the agreement has no URL.
      onPress: () => agreement.url && openUrl(agreement.url),
    };
  };
  return {
    pendingAgreements: pending.map(toContent),
    isFetching: account.isFetching || preview.isFetching,
    isError: account.isError || preview.isError,
  };
}

export type AgreementContent = ReturnType<
  typeof useGetAgreementsContent
>['pendingAgreements'][number];
