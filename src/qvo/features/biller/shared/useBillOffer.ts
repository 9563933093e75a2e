import { useMultiBillOffer } from '@qvo/features/billConnect/useMultiBillOffer';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { getUnread } from '@qvo/providers/api/reads';
import { isBillStopped } from '@qvo/utils/payments/isBillStopped';

import { useBillerProductConnection } from '../useBillerProductConnection';

/** The offer behind a connected bill, and its payment plan. */
export function useBillOffer(billerAccountPublicId: string | undefined) {
  const { account, productConnection, isLoading } =
    useBillerProductConnection(billerAccountPublicId);
  const { bill } = useMultiBillStatus(billerAccountPublicId);
  const offerId = productConnection?.offerId;
  const { offer, offerQuery, getPaymentPlan } = useMultiBillOffer({ offerId });

  return {
    offerId,
    offer,
    paymentPlan: getPaymentPlan(offer),
    isSuspended:
      productConnection?.status === ProductConnectionStatus.SUSPENDED ||
      Boolean(bill && isBillStopped(bill, account.data)),
    unread: getUnread(account, offerQuery),
    isLoading: isLoading || offerQuery.isLoading,
  };
}
