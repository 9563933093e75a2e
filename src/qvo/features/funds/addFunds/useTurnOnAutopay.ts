import { AUTOPAY_AGREEMENTS } from '@qvo/features/agreements/agreementTypeLists';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import {
  getGetAutopayStatusQueryKey,
  useAcceptAgreements,
  useSetAutopayStatus,
} from '@qvo/providers/api/codegen/account/account';
import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';

export function useTurnOnAutopay() {
  const { billerAccountPublicId } = useAccount();
  const { autopayAgreement, acceptedAgreements, isFetching } = useGetAgreementsContent();
  const { mutateAsync: acceptAgreements } = useAcceptAgreements();
  const { mutateAsync: setAutopayStatus } = useSetAutopayStatus();
  const invalidate = useInvalidateQueryPrefixes();

  const performSetAutopayEnabled = async (pathParams: { billerAccountPublicId: string }) => {
    await setAutopayStatus({ pathParams, data: { status: AutopayStatusStatus.ENABLED } });
    void invalidate([
      getGetBillQueryKey(pathParams),
      getPaymentStatusQueryKey(pathParams),
      getGetAutopayStatusQueryKey(pathParams),
    ]);
  };

  /** Accepts the autopay authorization first if the user never has. */
  const turnOnAutopay = async () => {
    if (!billerAccountPublicId || !autopayAgreement)
      throw new Error('Autopay needs a bill and its agreement.');
    if (!acceptedAgreements.some(({ type }) => AUTOPAY_AGREEMENTS.includes(type))) {
      await acceptAgreements({ data: { agreements: [autopayAgreement.type] } });
    }
    await performSetAutopayEnabled({ billerAccountPublicId });
  };

  return { autopayAgreement, canTurnOn: !isFetching && Boolean(autopayAgreement), turnOnAutopay };
}
