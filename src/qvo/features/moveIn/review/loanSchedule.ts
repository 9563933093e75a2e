import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { formatLocalDateFullMonth } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getPaymentOf, sumUp } from '@qvo/features/fees/useGetInstallmentPlanBreakdown';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/** The payments of a plan in their order, each with the part of the plan that is paid by then. */
export function getLoanSchedule(planPayments: readonly PaymentStatusFull[]) {
  const total = sumUp(planPayments);
  const downPayment = getPaymentOf(planPayments, DOWN_PAYMENT);
  const scheduled = [
    ...(downPayment ? [downPayment] : []),
    ...planPayments.filter(({ category }) => category === REPAYMENT),
  ];
  return scheduled.map((payment, index) => ({
    label:
      payment.category === DOWN_PAYMENT
        ? (payment.displayTitle ?? '')
        : formatLocalDateFullMonth(payment.dueDate),
    amount: formatDollarAmount(payment.totalAmountCents),
    progress: total ? (sumUp(scheduled.slice(0, index + 1)) / total) * 100 : 0,
  }));
}
