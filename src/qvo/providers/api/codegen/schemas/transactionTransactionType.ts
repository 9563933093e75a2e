/**
 * REFUND is the one transaction type that can be named.
 */
export const TransactionTransactionType = Object.freeze({
  REFUND: 'REFUND',
});
export type TransactionTransactionType = keyof typeof TransactionTransactionType;
