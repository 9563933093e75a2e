/**
 * Keeps FAILED and INVALID as separate outcomes, so a switch must handle both.
 */
export const BillerAuthSessionAuthStatus = Object.freeze({
  WAIT: 'WAIT',
  IN_PROGRESS: 'IN_PROGRESS',
  SUCCEEDED: 'SUCCEEDED',
  FAILED: 'FAILED',
  INVALID: 'INVALID',
});
export type BillerAuthSessionAuthStatus = keyof typeof BillerAuthSessionAuthStatus;
