/**
 * CANCELED, DEACTIVATED and INACTIVE are distinct, so code that means "not active" should not test
 * just one of them.
 */
export const ProductConnectionStatus = Object.freeze({
  PENDING: 'PENDING',
  ACTIVE: 'ACTIVE',
  CANCELED: 'CANCELED',
  SUSPENDED: 'SUSPENDED',
  DELINQUENT: 'DELINQUENT',
  DEACTIVATED: 'DEACTIVATED',
  ROLLOVER: 'ROLLOVER',
  ROLLOVER_PENDING_RISK_REVIEW: 'ROLLOVER_PENDING_RISK_REVIEW',
  INACTIVE: 'INACTIVE',
});
export type ProductConnectionStatus = keyof typeof ProductConnectionStatus;
