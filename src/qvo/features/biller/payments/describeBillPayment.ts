/*
 * Picks the label key and the status key for one payment, working purely on the data passed in.
 * Both functions also take the list of payments, because a refund's label and whether a second
 * payment is owed are judged against the others. Their checks run in order and the first match
 * wins, so moving one changes the result.
 */
import type {
  AccountData,
  MultiBillStatus,
  PaymentStatusFull,
} from '@qvo/providers/api/codegen/models';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { TransactionTransactionType } from '@qvo/providers/api/codegen/schemas/transactionTransactionType';
import { isLatestTransactionFailed, isRepaymentWithPaidDp } from '@qvo/utils/payments';
import { isBillStopped } from '@qvo/utils/payments/isBillStopped';
import { isStillToPay } from '@qvo/utils/payments/isStillToPay';

const { DOWN_PAYMENT, REPAYMENT, REFUND } = PaymentStatusFullCategory;
const { COMPLETE, PENDING } = PaymentStatusFullStatus;

type Payment = PaymentStatusFull;

const hasRefund = ({ transactions }: Payment) =>
  transactions?.some(
    ({ transactionType }) => transactionType === TransactionTransactionType.REFUND,
  );

export const isSplitPayment = ({ installmentPlanType }: Payment) =>
  installmentPlanType === PaymentStatusFullInstallmentPlanType.SPLIT_2;

export const isAutopayOff = (bill: MultiBillStatus) =>
  bill.autopayStatus?.status === AutopayStatusStatus.DISABLED;

/** Which of a bill's payments this is. A refund is named after the payment that it returned. */
export function getPaymentTypeKey(payment: Payment, payments: Payment[]) {
  const isOrRefunds = (category: PaymentStatusFullCategory) =>
    payment.category === REFUND
      ? payments.some((other) => other.category === category && hasRefund(other))
      : payment.category === category && isSplitPayment(payment);

  // The first payment is tested before the second, so a refund is labelled as the down payment's
  // when both were refunded.
  if (isOrRefunds(DOWN_PAYMENT)) return 'downpaymentLabel';
  return isOrRefunds(REPAYMENT) ? 'repaymentLabel' : 'payInFullLabel';
}

export type PaymentStatusKey = 'refunded' | 'completed' | 'failed' | 'scheduled' | 'notScheduled';

export function getPaymentStatusKey(
  payment: Payment,
  payments: Payment[],
  bill: MultiBillStatus,
  account?: AccountData,
): PaymentStatusKey {
  const { category, status, dueDate, transactions } = payment;
  // With a pay type set, only a payment of the refund category reads as refunded, and the original
  // keeps its own status. Without one, the original itself does once it has a refund transaction.
  if (bill.orvaVozezarePayType ? category === REFUND : hasRefund(payment)) return 'refunded';
  if (status === COMPLETE) return 'completed';
  if (status === PENDING && isLatestTransactionFailed(payment)) return 'failed';
  const isOwed = isRepaymentWithPaidDp(payment, payments);
  // An owed second payment is not failed by a stopped bill, and below it counts as still to be
  // charged even with autopay off.
  if (!isOwed && isBillStopped(bill, account)) return 'failed';

  // A pending payment without transactions also counts when autopay is off. Whatever the reason, a
  // payment without a due date ends up as not scheduled.
  const willBeCharged =
    (isStillToPay(payment) && !isAutopayOff(bill)) ||
    (status === PENDING && !transactions?.length) ||
    isOwed;
  return dueDate && willBeCharged ? 'scheduled' : 'notScheduled';
}
