/*
 * Fetches a preview of the agreements for the current product and turns each into something a
 * screen can list: a readable name, a test id and a press handler that opens its document. The
 * name comes from a table of patterns, or from the type itself when no pattern fits. Callers
 * choose the agreements with a filter, for which lists are exported here, and can tell from the
 * returned flags whether an empty list is final.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { usePreviewAgreements } from '@qvo/providers/api/codegen/account/account';
import type { Agreement } from '@qvo/providers/api/codegen/models';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import type { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { openUrl } from '@qvo/utils/links/openUrl';

const {
  AUTOPAY_AUTHORIZATION,
  COLUMN_PRIVACY_NOTICE,
  CREDIT_LINE_AGREEMENT,
  DDA_AGREEMENT,
  STRIPE_CONNECT_AGREEMENT,
  TERMS_AND_CONDITIONS,
  TRUTH_IN_LENDING_DISCLOSURE,
} = AgreementType;

export const OFFER_ACCEPTANCE_AGREEMENTS = [
  AUTOPAY_AUTHORIZATION,
  CREDIT_LINE_AGREEMENT,
  TRUTH_IN_LENDING_DISCLOSURE,
  COLUMN_PRIVACY_NOTICE,
];
/**
 * Unlike the list above, this one leaves out the privacy notice and adds the Stripe Connect and
 * DDA agreements.
 */
export const OFFER_ACCEPTANCE_WALLET_ELIGIBLE_AGREEMENTS = [
  AUTOPAY_AUTHORIZATION,
  CREDIT_LINE_AGREEMENT,
  TRUTH_IN_LENDING_DISCLOSURE,
  STRIPE_CONNECT_AGREEMENT,
  DDA_AGREEMENT,
];
export const PIF_ACCEPT_OFFER_AGREEMENTS = [
  AUTOPAY_AUTHORIZATION,
  STRIPE_CONNECT_AGREEMENT,
  TERMS_AND_CONDITIONS,
];

/** The server may answer with a bank's or a pricing's own form of an agreement. */
const names: readonly [kind: RegExp, key: string][] = [
  [/COLUMN_PRIVACY_NOTICE/, 'columnPrivacyNotice'],
  [/COLUMN_DDA_AGREEMENT/, 'columnOrvaFunds'],
  [/AUTOPAY_AUTHORIZATION/, 'autopayAuthorization'],
  [/FULL_ORVA_CREDIT_LINE_AGREEMENT/, 'leadFullOrvaCreditLine'],
  [/CREDIT_LINE_AGREEMENT/, 'cla'],
  [/TRUTH_IN_LENDING_DISCLOSURE/, 'tla'],
  [/DDA_AGREEMENT/, 'orvaFunds'],
  [/STRIPE_CONNECT_AGREEMENT/, 'stripeConnect'],
  [/TERMS_AND_CONDITIONS/, 'termsAndConditions'],
];

/** Whatever has no name of its own is named after its kind: nobody accepts what is not shown. */
const toWords = (type: string) =>
  type
    .toLowerCase()
    .replace(/(^|_)(\w)/g, (_, gap, letter) => `${gap && ' '}${letter.toUpperCase()}`);

interface Options {
  params: { filter: AgreementType[] };
  /**
   * Sent to the server as `group`.
   */
  previewType: GetAgreementsGroup;
  enabled?: boolean;
  /** Keeps the first agreement of each kind only. */
  mergeResolvedAgreements?: boolean;
}

/**
 * Compares the full type, not the pattern it matches: CREDIT_LINE_AGREEMENT and
 * FULL_ORVA_CREDIT_LINE_AGREEMENT count as different and both stay.
 */
const isFirstOfKind = (agreement: Agreement, index: number, all: readonly Agreement[]) =>
  all.findIndex(({ type }) => type === agreement.type) === index;

/** The agreements that the next acceptance covers, ready to be named and opened. */
export function useGetAgreementsContent({
  params,
  previewType,
  enabled = true,
  mergeResolvedAgreements = false,
}: Options) {
  const { t } = useTranslation('agreements');
  const { categoryType } = useProduct();
  // Waits for the product's category even when the caller has enabled it.
  const { data, isFetching, isError, isSuccess, refetch } = usePreviewAgreements(
    { categoryType, ...params, group: previewType },
    { query: { enabled: enabled && Boolean(categoryType) } },
  );

  const resolvedAgreements = useMemo(() => {
    // Empty while loading and after a failure without data, so an empty list alone does not mean
    // that there is nothing to accept.
    const agreements = data?.agreements ?? [];
    const shown = mergeResolvedAgreements ? agreements.filter(isFirstOfKind) : agreements;
    return shown.map((agreement) => {
      // The patterns are not anchored and the first match wins, so a longer form must stand before
      // the shorter one it contains. COLUMN_DDA_AGREEMENT gives "columnOrvaFunds"; were
      // /DDA_AGREEMENT/ listed first, it would give "orvaFunds".
      const key = names.find(([kind]) => kind.test(agreement.type))?.[1];
      // A type that no pattern knows, say NEW_STATE_NOTICE, becomes "New State Notice", and its
      // test id "new-state-notice". As the test id is made from the displayed name, a changed
      // translation changes it too.
      const name = key ? t(key) : toWords(agreement.type);
      return {
        ...agreement,
        name,
        testID: name.replaceAll(' ', '-').toLowerCase(),
        // An agreement without a URL stays in the list, but pressing it does nothing.
        onPress: () => agreement.url && openUrl(agreement.url),
      };
    });
  }, [data, mergeResolvedAgreements, t]);

  return {
    resolvedAgreements,
    isFetching,
    isError,
    /** Whether the list has been asked for and an answer, or none, has come. */
    isSettled: !isFetching && (isSuccess || isError),
    refetchAgreements: refetch,
  };
}

export type AgreementsContent = ReturnType<typeof useGetAgreementsContent>;
export type ResolvedAgreement = AgreementsContent['resolvedAgreements'][number];
