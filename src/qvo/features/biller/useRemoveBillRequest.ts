import {
  getGetAccountQueryKey,
  useCancelAccount,
} from '@qvo/providers/api/codegen/account/account';
import { getGetSupportedBillerQueryKey } from '@qvo/providers/api/codegen/billers/billers';
import { getGetBillStatusesQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { isMultiBillPaymentStatusKey } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';

/** Removes a bill and waits for everything that listed it to refetch. Rejects on failure. */
export function useRemoveBillRequest(billerAccountPublicId: string | undefined) {
  const { mutateAsync: cancelAccount } = useCancelAccount();
  const { refetch } = useMultiBillStatuses();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  const isGone = async () => {
    const { data, isError } = await refetch();
    return !isError && !data?.some((bill) => bill.billerAccountPublicId === billerAccountPublicId);
  };

  return async () => {
    if (!billerAccountPublicId) throw new Error('There is no bill to remove');
    try {
      await cancelAccount({ data: { billerAccountPublicIds: [billerAccountPublicId] } });
    } catch (error) {
      if (!isResponseLost(error) || !(await isGone())) throw error;
    }
    await invalidateQueryPrefixes(
      [getGetBillStatusesQueryKey(), getGetAccountQueryKey(), getGetSupportedBillerQueryKey()],
      isMultiBillPaymentStatusKey,
    );
  };
}
