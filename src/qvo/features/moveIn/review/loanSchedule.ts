/*
 * Turns the payments of a plan into display rows with a label, a formatted amount and a running
 * percentage. The percentages are cumulative, so the order of the rows determines them.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { formatLocalDateFullMonth } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getPaymentOf, sumUp } from '@qvo/features/fees/useGetInstallmentPlanBreakdown';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/** The down payment first, then the repayments, each with the percentage paid so far. */
export function getLoanSchedule(planPayments: readonly PaymentStatusFull[]) {
  // Sums all payments that are passed in, so they must belong to one plan. A total of zero would
  // make the division NaN, hence the fallback to 0 below.
  const total = sumUp(planPayments);
  const downPayment = getPaymentOf(planPayments, DOWN_PAYMENT);
  const scheduled = [
    ...(downPayment ? [downPayment] : []),
    ...planPayments.filter(({ category }) => category === REPAYMENT),
  ];
  return scheduled.map((payment, index) => {
    // Includes the current row. For payments of 100, 150 and 150 the total is 400 and the rows get
    // 25, 62.5 and 100.
    const accruedAmount = sumUp(scheduled.slice(0, index + 1));
    return {
      label:
        payment.category === DOWN_PAYMENT
          ? (payment.displayTitle ?? '')
          : formatLocalDateFullMonth(payment.dueDate),
      amount: formatDollarAmount(payment.totalAmountCents),
      progress: total ? (accruedAmount / total) * 100 : 0,
    };
  });
}
