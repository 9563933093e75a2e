/**
 * Broader than a single bill's status in its early stages, yet without NOT_COVERED, SERVICE_ISSUE
 * or PROCESSING.
 */
export const MultiBillStatusBillStatusGeneral = Object.freeze({
  AVAILABLE: 'AVAILABLE',
  NOT_AVAILABLE: 'NOT_AVAILABLE',
  IN_PROGRESS: 'IN_PROGRESS',
  SUBMITTED: 'SUBMITTED',
  SCHEDULED: 'SCHEDULED',
  COMPLETE: 'COMPLETE',
});
export type MultiBillStatusBillStatusGeneral = keyof typeof MultiBillStatusBillStatusGeneral;
