/** The kinds of verification, as analytics names them. */
export const VerificationType = {
  BANK_ACCOUNT: 'BANK_INCOME',
  DOCUMENT: 'PAY_STUB_INCOME',
  IDENTITY_DOCUMENT: 'IDENTITY_DOCUMENT',
} as const;

/** What a pending application waits for. */
export const EvaluationStep = {
  IDENTITY_DOCUMENT: 'IdentityDocumentVerification',
  INCOME: 'VerifyIncome',
} as const;
