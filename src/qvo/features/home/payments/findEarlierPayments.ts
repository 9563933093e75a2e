import type { PaymentStatusFull as Payment } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { getIsFirstPayment } from '@qvo/utils/payments';
import { isRefunded } from '@qvo/utils/payments/isRefunded';

const isComplete = ({ status }: Payment) => status === PaymentStatusFullStatus.COMPLETE;

/**
 * The open second payments of the months before `bpDate`, in the order in which they are due. A
 * month whose first payment was missed or refunded was never paid, so nothing is repaid for it.
 */
export function findEarlierPayments(history: Payment[] = [], bpDate = ''): Payment[] {
  const wasPaid = ({ billPayMonth }: Payment) =>
    history
      .filter((row) => getIsFirstPayment(row.category) && row.billPayMonth === billPayMonth)
      .every((first) => isComplete(first) && !isRefunded(first));
  return history
    .filter(
      (payment) =>
        payment.category === PaymentStatusFullCategory.REPAYMENT &&
        !isComplete(payment) &&
        (payment.billPayMonth ?? bpDate).slice(0, 7) < bpDate.slice(0, 7) &&
        wasPaid(payment),
    )
    .sort((a, b) => (a.dueDate ?? '').localeCompare(b.dueDate ?? ''));
}
