/** What a pending application waits for. */
export const EvaluationStep = {
  IDENTITY_DOCUMENT: 'IdentityDocumentVerification',
  INCOME: 'VerifyIncome',
} as const;
