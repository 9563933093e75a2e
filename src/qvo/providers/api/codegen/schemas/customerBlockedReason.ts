/**
 * FRAUD and FRAUD_CANCELED are distinct, so testing one misses the other.
 */
export const CustomerBlockedReason = Object.freeze({
  FRAUD: 'FRAUD',
  FRAUD_CANCELED: 'FRAUD_CANCELED',
  IV_PENDING: 'IV_PENDING',
  PENDING_DISPUTE: 'PENDING_DISPUTE',
});
export type CustomerBlockedReason = keyof typeof CustomerBlockedReason;
