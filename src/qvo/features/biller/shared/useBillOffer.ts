import { useMultiBillOffer } from '@qvo/features/billConnect/useMultiBillOffer';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { getUnread } from '@qvo/providers/api/reads';

import { useBillerProductConnection } from '../useBillerProductConnection';

/** The offer behind a connected bill, and its payment plan. */
export function useBillOffer(billerAccountPublicId: string | undefined) {
  const { account, productConnection, isLoading } =
    useBillerProductConnection(billerAccountPublicId);
  const offerId = productConnection?.offerId;
  const { offer, offerQuery, getPaymentPlan } = useMultiBillOffer({ offerId });

  return {
    offerId,
    offer,
    paymentPlan: getPaymentPlan(offer),
    isSuspended: productConnection?.status === ProductConnectionStatus.SUSPENDED,
    unread: getUnread(account, offerQuery),
    isLoading: isLoading || offerQuery.isLoading,
  };
}
