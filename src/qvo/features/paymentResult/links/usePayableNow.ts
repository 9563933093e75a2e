import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

/** The current month's payments that can be paid now, for a link that opens one of them. */
export function usePayableNow() {
  const { billerAccountPublicId } = useAccount();
  const { currentBpDate, isOrvaVozezare, isEpisodic, isLoading } = useBillStatus();
  const { payments = [], isFetching } = usePaymentStatus(
    { billerAccountPublicId },
    { overrideBpMonth: currentBpDate },
  );
  return {
    payable: payments.filter(({ availableActions }) =>
      availableActions?.includes(PaymentStatusFullAvailableActionsItem.PAY_NOW),
    ),
    overrideBpMonth: currentBpDate,
    needsReview: isOrvaVozezare || isEpisodic,
    isLoading: isLoading || isFetching,
  };
}
