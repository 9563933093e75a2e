/*
 * Requests three agreements together and hands them out by name, along with a function that
 * accepts that same set. Lookup, naming and acceptance all follow the order of AGREEMENTS.
 */
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';

/**
 * The destructuring below relies on this order, so a change here must be made there too.
 */
const AGREEMENTS = [
  AgreementType.ORVA_BILLS_TERMS_AND_CONDITIONS,
  AgreementType.ORVA_BILLS_AUTOPAY_AUTHORIZATION,
  AgreementType.USER_AGREEMENT,
];

/** The three agreements of the bills product, and their acceptance. */
export function useBillConnectTerms() {
  const { agreements, hasData, isFetching, reads } = useGetAgreementsContent({
    params: { filter: AGREEMENTS },
    retryOnMount: true,
  });
  const { accept } = useAcceptDocuments();

  // The agreements may arrive in any order; a type that is absent keeps its place as undefined and
  // reaches accept that way.
  const documents = AGREEMENTS.map((wanted) => agreements.find(({ type }) => type === wanted));
  const [orvaBillsAgreement, orvaBillsAutopayAuthorization, userAgreement] = documents;
  return {
    orvaBillsAgreement,
    orvaBillsAutopayAuthorization,
    userAgreement,
    isLoading: !hasData && isFetching,
    /** Resolves to false if they had yet to be shown. */
    handleContinue: () => accept(documents, { terms: reads }),
  };
}
