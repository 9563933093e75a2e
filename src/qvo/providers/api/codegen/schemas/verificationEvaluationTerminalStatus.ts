/**
 * APPROVED is the only terminal status that the type admits.
 */
export const VerificationEvaluationTerminalStatus = Object.freeze({
  APPROVED: 'APPROVED',
});
export type VerificationEvaluationTerminalStatus =
  keyof typeof VerificationEvaluationTerminalStatus;
