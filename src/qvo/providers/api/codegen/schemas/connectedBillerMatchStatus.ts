/**
 * Holds two outcomes, with no member for a pending match.
 */
export const ConnectedBillerMatchStatus = Object.freeze({
  MATCHED: 'MATCHED',
  FAILED: 'FAILED',
});
export type ConnectedBillerMatchStatus = keyof typeof ConnectedBillerMatchStatus;
