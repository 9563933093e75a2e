import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';

import { attempt } from './useAcceptance';

/** The bill changes with the acceptance. Resolves once it is read again. */
export function useReadAcceptedBill() {
  const invalidate = useInvalidateQueryPrefixes();
  const { billerAccountPublicId } = useAccount();

  return async () => {
    if (!billerAccountPublicId) return;
    const account = { billerAccountPublicId };
    // The payments get their dates with the acceptance. Home shows them, so nobody waits here.
    void invalidate([getPaymentStatusQueryKey(account)]);
    await attempt(() => invalidate([getGetBillQueryKey(account)]));
  };
}
