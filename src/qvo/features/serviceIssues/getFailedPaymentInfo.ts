import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { TransactionPaymentMethodType } from '@qvo/providers/api/codegen/schemas/transactionPaymentMethodType';
import { getLatestFailedTransaction, isLatestTransactionFailed } from '@qvo/utils/payments';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

export function isFailedPayment(payment: PaymentStatusFull): boolean {
  return (
    (payment.category === DOWN_PAYMENT || payment.category === REPAYMENT) &&
    payment.status !== PaymentStatusFullStatus.COMPLETE &&
    isLatestTransactionFailed(payment)
  );
}

/** The first payment that failed, with the card that was declined ("Debit 1234"). */
export function getFailedPaymentInfo(payments: readonly PaymentStatusFull[] | undefined) {
  const payment = payments?.find(isFailedPayment);
  if (!payment) return undefined;
  const { paymentMethodId, paymentMethodType } = getLatestFailedTransaction(payment) ?? {};
  const cardType =
    paymentMethodType === TransactionPaymentMethodType.CREDIT_CARD ? 'Credit' : 'Debit';
  return {
    payment,
    cardMask: paymentMethodId ? `${cardType} ${paymentMethodId}` : undefined,
    ordinal: payment.category === REPAYMENT ? '2nd' : '1st',
  };
}
