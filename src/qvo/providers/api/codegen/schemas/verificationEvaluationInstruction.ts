/**
 * Mixes progress, such as PENDING, with calls for action, such as RESUBMIT. EVALUATION_COMPLETED
 * does not say approved; that is VerificationEvaluationTerminalStatus.
 */
export const VerificationEvaluationInstruction = Object.freeze({
  PENDING: 'PENDING',
  IN_PROGRESS: 'IN_PROGRESS',
  EVALUATION_COMPLETED: 'EVALUATION_COMPLETED',
  NEEDS_FURTHER_VERIFICATION: 'NEEDS_FURTHER_VERIFICATION',
  RESUBMIT: 'RESUBMIT',
  MANUAL_REVIEW: 'MANUAL_REVIEW',
  EXPIRED: 'EXPIRED',
  ERROR_STATE: 'ERROR_STATE',
});
export type VerificationEvaluationInstruction = keyof typeof VerificationEvaluationInstruction;
