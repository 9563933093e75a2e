/*
 * Chooses which agreements to request for the offer, fetches their preview and gives the known
 * ones a translated name. The user's product category and wallet eligibility decide between two
 * filters, and the label table supplies both the filters and the names. Loading state and reads
 * are merged, so that a caller can treat documents and eligibility as one source.
 */
import { useTranslation } from 'react-i18next';

import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { PreviewAgreementsGroup } from '@qvo/providers/api/codegen/schemas/previewAgreementsGroup';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useGetWalletEligibility } from '@qvo/providers/api/codegen/wallet/wallet';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/**
 * The keys double as the request filter below, so a new entry both names a document and asks for
 * it.
 */
const LABEL_KEYS: Partial<Record<AgreementType, string>> = {
  ORVA_BILLS_TERMS_AND_CONDITIONS: 'billsTsandCs',
  ORVA_BILLS_AUTOPAY_AUTHORIZATION: 'autopayAgreement',
  ORVA_BILLS_CREDIT_LINE_AGREEMENT: 'creditLineAgreement',
  STRIPE_CONNECT_AGREEMENT: 'stripeConnectAgreement',
  ORVA_BILLS_TRUTH_IN_LENDING_DISCLOSURE: 'truthInLendingDisclosure',
  LEAD_DDA_AGREEMENT: 'ddaAgreement',
};

const WITH_FUNDS_TERMS = Object.keys(LABEL_KEYS) as AgreementType[];
/**
 * Derived by removal, so the two lists cannot drift apart in anything but this one agreement.
 */
const WITHOUT_FUNDS_TERMS = WITH_FUNDS_TERMS.filter(
  (type) => type !== AgreementType.LEAD_DDA_AGREEMENT,
);

/** The documents that the user accepts with a bill's offer, named as the review page names them. */
export function useBillAgreements() {
  const { t } = useTranslation('multiBill', { keyPrefix: 'reviewAndConfirm.agreements' });
  const { categoryType } = useProduct();
  const wallet = useGetWalletEligibility();
  const isInsurance = categoryType === ProductConnectionCategoryType.INSURANCE;
  // Insurance has the funds terms whatever the wallet says. For other categories this stays falsy
  // until the wallet response arrives, so the shorter list is used first.
  const hasFunds = isInsurance || wallet.data?.eligible;

  const { resolvedAgreements, isSettled, reads } = useGetAgreementsContent({
    params: { filter: hasFunds ? WITH_FUNDS_TERMS : WITHOUT_FUNDS_TERMS },
    isPreview: true,
    previewType: PreviewAgreementsGroup.ACCEPT_OFFER,
  });

  return {
    agreements: resolvedAgreements.map((agreement) => {
      const key = LABEL_KEYS[agreement.type];
      // A type without a label keeps the name it came with.
      return key ? { ...agreement, name: t(key) } : agreement;
    }),
    // The wallet response can still add a document.
    isLoading: !isSettled || wallet.isLoading,
    reads: [...reads, ...(isInsurance ? [] : [wallet])],
  };
}
