/**
 * PARTIAL_PAID is separate from COMPLETE, so a part payment is not finished.
 */
export const PaymentStatusFullStatus = Object.freeze({
  SCHEDULED: 'SCHEDULED',
  PENDING: 'PENDING',
  PARTIAL_PAID: 'PARTIAL_PAID',
  COMPLETE: 'COMPLETE',
});
export type PaymentStatusFullStatus = keyof typeof PaymentStatusFullStatus;
