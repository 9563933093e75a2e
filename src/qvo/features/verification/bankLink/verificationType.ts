/** The kinds of verification, as analytics names them. */
export const VerificationType = Object.freeze({
  BANK_ACCOUNT: 'BANK_INCOME',
  DOCUMENT: 'PAY_STUB_INCOME',
  IDENTITY_DOCUMENT: 'IDENTITY_DOCUMENT',
});
