import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

/** The payments that can be paid now, for a link that opens one of them. By default this month's. */
export function usePayableNow(month?: string) {
  const { billerAccountPublicId } = useAccount();
  const { currentBpDate, isOrvaVozezare, isEpisodic, isLoading } = useBillStatus();
  const overrideBpMonth = month ?? currentBpDate;
  const { payments = [], isFetching } = usePaymentStatus(
    { billerAccountPublicId },
    { overrideBpMonth },
  );
  return {
    payable: payments.filter(({ availableActions }) =>
      availableActions?.includes(PaymentStatusFullAvailableActionsItem.PAY_NOW),
    ),
    overrideBpMonth,
    // Only this month's rent can be reviewed.
    needsReview: !month && (isOrvaVozezare || isEpisodic),
    isLoading: isLoading || isFetching,
  };
}
