/**
 * Names the one error detail that the derived type admits.
 */
export const BillerAuthSessionErrorDetails = Object.freeze({
  MULTIPLE_ACCOUNTS_NOT_SUPPORTED: 'MULTIPLE_ACCOUNTS_NOT_SUPPORTED',
});
export type BillerAuthSessionErrorDetails = keyof typeof BillerAuthSessionErrorDetails;
