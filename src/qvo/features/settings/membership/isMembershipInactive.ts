/*
 * Tells whether a product status counts as suspended or canceled, leaving the comparison to
 * hasStanding.
 */
import type { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { hasStanding } from '@qvo/utils/payments/hasStanding';

export const isMembershipInactive = (status: ProductConnectionStatus | undefined) =>
  hasStanding(status, 'suspended', 'canceled');
