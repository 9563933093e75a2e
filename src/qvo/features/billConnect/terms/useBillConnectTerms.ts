import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { useAcceptAgreements } from '@qvo/providers/api/codegen/account/account';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';

const AGREEMENTS = [
  AgreementType.ORVA_BILLS_TERMS_AND_CONDITIONS,
  AgreementType.ORVA_BILLS_AUTOPAY_AUTHORIZATION,
  AgreementType.USER_AGREEMENT,
];

/** The three agreements of the bills product, and their acceptance. */
export function useBillConnectTerms() {
  const { agreements, hasData, isFetching, retry } = useGetAgreementsContent({
    params: { filter: AGREEMENTS },
    retryOnMount: true,
  });
  const { mutateAsync: accept } = useAcceptAgreements();

  const [orvaBillsAgreement, orvaBillsAutopayAuthorization, userAgreement] = AGREEMENTS.map(
    (wanted) => agreements.find(({ type }) => type === wanted),
  );
  return {
    orvaBillsAgreement,
    orvaBillsAutopayAuthorization,
    userAgreement,
    hasAgreements: hasData,
    isLoading: !hasData && isFetching,
    reload: retry,
    handleContinue: () => accept({ data: { agreements: AGREEMENTS } }),
  };
}
