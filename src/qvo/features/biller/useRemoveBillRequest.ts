import {
  getGetAccountQueryKey,
  useCancelAccount,
} from '@qvo/providers/api/codegen/account/account';
import { getGetSupportedBillerQueryKey } from '@qvo/providers/api/codegen/billers/billers';
import { getGetBillStatusesQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { getGetOutstandingBalanceQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { getGetFundsQueryKey } from '@qvo/providers/api/codegen/wallet/wallet';
import { isMultiBillPaymentStatusKey } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';

/** Removes a bill and waits for everything that listed it to refetch. Rejects on failure. */
export function useRemoveBillRequest(billerAccountPublicId: string | undefined) {
  const { mutateAsync: cancelAccount } = useCancelAccount();
  const { refetch } = useMultiBillStatuses();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  const lock = usePaymentLock({ key: `removal:${billerAccountPublicId}`, terms: [] });

  const readBack = async () => {
    const { data } = await refetch({ throwOnError: true });
    return !data?.some((bill) => bill.billerAccountPublicId === billerAccountPublicId);
  };

  return async () => {
    if (!billerAccountPublicId) throw new Error('There is no bill to remove');
    let isRemoved = false;
    await lock.run(async (send) => {
      await send(
        () => cancelAccount({ data: { billerAccountPublicIds: [billerAccountPublicId] } }),
        { readBack },
      );
      isRemoved = true;
      return false;
    });
    if (!isRemoved) throw new Error('An earlier removal is still pending');
    await invalidateQueryPrefixes(
      [
        getGetBillStatusesQueryKey(),
        getGetAccountQueryKey(),
        getGetSupportedBillerQueryKey(),
        getGetOutstandingBalanceQueryKey(),
        getGetFundsQueryKey(),
      ],
      isMultiBillPaymentStatusKey,
    );
  };
}
