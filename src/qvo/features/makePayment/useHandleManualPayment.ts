import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

import { useHandleManualPaymentWithAccount } from './useHandleManualPaymentWithAccount';

/** Makes the first payment of the current bill now. Check the response with `isPaymentFinished`. */
export function useHandleManualPayment({
  errorModal,
}: { errorModal?: (error: unknown) => void } = {}) {
  const { billerAccountPublicId } = useAccount();
  const { billTransactionId } = useBillStatus();
  return useHandleManualPaymentWithAccount({
    billerAccountPublicId,
    billTransactionId,
    errorModal,
  });
}
