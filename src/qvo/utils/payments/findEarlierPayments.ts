import type { PaymentStatusFull as Payment } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

import { isFirstPaymentMade } from '.';

/**
 * The open second payments of the months before `bpDate`, in the order in which they are due. A
 * month whose first payment was missed or refunded was never paid, so nothing is repaid for it.
 */
export function findEarlierPayments(history: Payment[] = [], bpDate = ''): Payment[] {
  return history
    .filter(
      (payment) =>
        payment.category === PaymentStatusFullCategory.REPAYMENT &&
        payment.status !== PaymentStatusFullStatus.COMPLETE &&
        (payment.billPayMonth ?? bpDate).slice(0, 7) < bpDate.slice(0, 7) &&
        isFirstPaymentMade(payment, history) !== false,
    )
    .sort((a, b) => (a.dueDate ?? '').localeCompare(b.dueDate ?? ''));
}
