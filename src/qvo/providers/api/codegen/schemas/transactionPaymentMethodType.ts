/**
 * Unlike CardCardType, has no prepaid or unknown member, and is uppercase.
 */
export const TransactionPaymentMethodType = Object.freeze({
  CREDIT_CARD: 'CREDIT_CARD',
  DEBIT_CARD: 'DEBIT_CARD',
});
export type TransactionPaymentMethodType = keyof typeof TransactionPaymentMethodType;
