/**
 * Limits the reason for an unavailable amount to DISPUTE.
 */
export const UnavailableAmountsReason = Object.freeze({
  DISPUTE: 'DISPUTE',
});
export type UnavailableAmountsReason = keyof typeof UnavailableAmountsReason;
