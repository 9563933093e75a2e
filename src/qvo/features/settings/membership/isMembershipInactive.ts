import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

const { CANCELED, SUSPENDED, DELINQUENT } = ProductConnectionStatus;

export const isMembershipInactive = (status: ProductConnectionStatus | undefined) =>
  status === CANCELED || status === SUSPENDED || status === DELINQUENT;
