/**
 * Only FAILURE is listed, so success has no constant here.
 */
export const TransactionTransactionStatus = Object.freeze({
  FAILURE: 'FAILURE',
});
export type TransactionTransactionStatus = keyof typeof TransactionTransactionStatus;
