import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

import { PartnerEmbedFlowType, usePartnerEmbedFlow } from '../PartnerEmbedFlowProvider';

/** The partner's pages read the active connection when paying, and otherwise the application. */
export function useLookupProductConnectionStatus(): ProductConnectionStatus {
  const isPayment = usePartnerEmbedFlow()?.type === PartnerEmbedFlowType.Payment;
  return isPayment ? ProductConnectionStatus.ACTIVE : ProductConnectionStatus.PENDING;
}
