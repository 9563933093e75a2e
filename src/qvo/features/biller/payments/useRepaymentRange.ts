/*
 * Asks the multi-month reschedule hook for a range between the first and last day set for
 * repayments. Until the payment is known, its fields are passed on as undefined.
 */
import { defaultOptions } from '@qvo/features/reschedule/defaultOptions';
import { useRescheduleRangeMultiMonth } from '@qvo/features/reschedule/useRescheduleRangeMultiMonth';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

/** The days that a bill's second payment may move to. */
export function useRepaymentRange(
  billerAccountPublicId: string | undefined,
  payment: PaymentStatusFull | undefined,
) {
  const { firstDay, lastDay } = defaultOptions.repayment;
  return useRescheduleRangeMultiMonth(
    firstDay,
    lastDay,
    payment?.category,
    payment?.installmentId,
    payment?.dueDate,
    billerAccountPublicId,
  );
}
