/**
 * Narrower than the multi-bill general status: it has no AVAILABLE or SUBMITTED.
 */
export const BillStatusBillStatus = Object.freeze({
  SCHEDULED: 'SCHEDULED',
  PROCESSING: 'PROCESSING',
  COMPLETE: 'COMPLETE',
  NOT_COVERED: 'NOT_COVERED',
  SERVICE_ISSUE: 'SERVICE_ISSUE',
});
export type BillStatusBillStatus = keyof typeof BillStatusBillStatus;
