/*
 * Counts the payments of each category and calls the schedule zero-down when no down payment is
 * listed and at least two repayments are.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

/** Whether a schedule repays everything later, in several payments. */
export function isZeroDownSchedule(payments: readonly PaymentStatusFull[]) {
  // An empty list counts 0 for both categories and so gives false.
  const count = (wanted: string) => payments.filter(({ category }) => category === wanted).length;
  return (
    count(PaymentStatusFullCategory.DOWN_PAYMENT) === 0 &&
    count(PaymentStatusFullCategory.REPAYMENT) > 1
  );
}
