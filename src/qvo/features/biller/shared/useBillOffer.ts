import { useMultiBillOffer } from '@qvo/features/billConnect/useMultiBillOffer';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

import { useBillerProductConnection } from '../useBillerProductConnection';

/** The offer behind a connected bill, and its payment plan. */
export function useBillOffer(billerAccountPublicId: string | undefined) {
  const { productConnection, isLoading } = useBillerProductConnection(billerAccountPublicId);
  const offerId = productConnection?.offerId;
  const { offer, isOfferLoading, getPaymentPlan } = useMultiBillOffer({ offerId });

  return {
    offerId,
    offer,
    paymentPlan: getPaymentPlan(offer),
    isSuspended: productConnection?.status === ProductConnectionStatus.SUSPENDED,
    isLoading: isLoading || isOfferLoading,
  };
}
