/*
 * Decides whether a payment counts as failed and collects the amount, card and ordinal that a
 * message about it needs.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { TransactionPaymentMethodType } from '@qvo/providers/api/codegen/schemas/transactionPaymentMethodType';
import { formatDollarAmount } from '@qvo/utils/money';
import { getLatestFailedTransaction } from '@qvo/utils/payments';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { isDeclined } from '@qvo/utils/payments/isDeclined';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/**
 * Limited to first and second payments: a declined payment of another category gives false.
 */
export function isFailedPayment(payment: PaymentStatusFull): boolean {
  return (
    (payment.category === DOWN_PAYMENT || payment.category === REPAYMENT) && isDeclined(payment)
  );
}

/** What a text says about a payment that failed, with the card that was declined ("Debit 1234"). */
export function getFailedPaymentInfo(payment: PaymentStatusFull | undefined) {
  // Only the missing payment is handled here. Whether the payment failed is not checked, so
  // callers should test that first.
  if (!payment) return undefined;
  const { paymentMethodId, paymentMethodType } = getLatestFailedTransaction(payment) ?? {};
  // Anything but `CREDIT_CARD`, even a missing type, reads as "Debit".
  const cardType =
    paymentMethodType === TransactionPaymentMethodType.CREDIT_CARD ? 'Credit' : 'Debit';
  // A repayment whose latest failed transaction has the id "1234" and the type `CREDIT_CARD` gives
  // "Credit 1234" and "2nd". Without an id `cardMask` is undefined, while the amount and the
  // ordinal are still set.
  return {
    amount: formatDollarAmount(getCurrentAmount(payment)),
    cardMask: paymentMethodId ? `${cardType} ${paymentMethodId}` : undefined,
    ordinal: payment.category === REPAYMENT ? '2nd' : '1st',
  };
}
