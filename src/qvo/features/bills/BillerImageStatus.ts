/** The badge on a biller's logo. */
export const BillerImageStatus = Object.freeze({
  CONNECTED: 'CONNECTED',
  CONNECTION_LOST: 'CONNECTION_LOST',
  PRE_SUSPENDED: 'PRE_SUSPENDED',
  SUSPENDED: 'SUSPENDED',
  BP_FAILED: 'BP_FAILED',
});
export type BillerImageStatus = keyof typeof BillerImageStatus;
