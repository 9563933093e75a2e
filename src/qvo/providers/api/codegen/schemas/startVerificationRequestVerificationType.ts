/**
 * The two kinds of check are exclusive per request, since the type is one string.
 */
export const StartVerificationRequestVerificationType = Object.freeze({
  BANK_INCOME: 'BANK_INCOME',
  IDENTITY_DOCUMENT: 'IDENTITY_DOCUMENT',
});
export type StartVerificationRequestVerificationType =
  keyof typeof StartVerificationRequestVerificationType;
