/**
 * COMPLETE is the only reason that the derived type accepts.
 */
export const BillerConnectionReason = Object.freeze({
  COMPLETE: 'COMPLETE',
});
export type BillerConnectionReason = keyof typeof BillerConnectionReason;
