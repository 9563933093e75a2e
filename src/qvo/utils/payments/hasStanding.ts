import type { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

/** All but `good` pay what is overdue before anything else. The last two can't use the product either. */
type Standing = 'good' | 'behind' | 'suspended' | 'canceled';

const STANDINGS: Record<ProductConnectionStatus, Standing> = {
  PENDING: 'good',
  ACTIVE: 'good',
  INACTIVE: 'good',
  // Owes membership fees, but no payments.
  DEACTIVATED: 'good',
  ROLLOVER: 'behind',
  ROLLOVER_PENDING_RISK_REVIEW: 'behind',
  DELINQUENT: 'suspended',
  SUSPENDED: 'suspended',
  CANCELED: 'canceled',
};

export const hasStanding = (
  status: ProductConnectionStatus | undefined,
  ...standings: Standing[]
): boolean => status !== undefined && standings.includes(STANDINGS[status]);
