import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

const BEHIND_ON_PAYMENTS: readonly (ProductConnectionStatus | undefined)[] = [
  ProductConnectionStatus.ROLLOVER,
  ProductConnectionStatus.DELINQUENT,
  ProductConnectionStatus.SUSPENDED,
  ProductConnectionStatus.CANCELED,
  ProductConnectionStatus.ROLLOVER_PENDING_RISK_REVIEW,
];

/** Such a renter pays the outstanding balance, and no other payment before it. */
export const isBehindOnPayments = (status: ProductConnectionStatus | undefined) =>
  BEHIND_ON_PAYMENTS.includes(status);
