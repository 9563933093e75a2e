import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

import { isFirstPaymentMade, isRepaymentWithPaidDp } from '.';

type Payment = PaymentStatusFull;

/**
 * The open second payment that is due next. Without a first payment in the plan, it is owed once its
 * bill is one of the `submitted` ones.
 */
export function findSecondPaymentDue(
  payments: Payment[] = [],
  submitted: readonly Pick<Payment, 'billTransactionId'>[] = [],
): Payment | undefined {
  const isLent = (payment: Payment) =>
    isFirstPaymentMade(payment, payments) === undefined &&
    submitted.some(({ billTransactionId }) => billTransactionId === payment.billTransactionId);
  return payments
    .filter(
      (payment) =>
        payment.category === PaymentStatusFullCategory.REPAYMENT &&
        payment.status !== PaymentStatusFullStatus.COMPLETE &&
        (isRepaymentWithPaidDp(payment, payments) || isLent(payment)),
    )
    .sort((a, b) => (a.dueDate ?? '').localeCompare(b.dueDate ?? ''))[0];
}
