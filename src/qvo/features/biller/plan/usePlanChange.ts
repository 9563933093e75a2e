import { PAYMENT_PLAN } from '@qvo/features/billConnect/PAYMENT_PLAN';
import { useUpdateBillOffer } from '@qvo/features/billConnect/useUpdateBillOffer';
import { usePricingOffer } from '@qvo/providers/api/hooks/usePricingOffer';

import { useBillOffer } from '../shared/useBillOffer';

/** A bill's current plan, and the request that switches it. */
export function usePlanChange(billerAccountPublicId: string | undefined) {
  const { offer, offerId, paymentPlan, isLoading, unread } = useBillOffer(billerAccountPublicId);
  const updateOffer = useUpdateBillOffer();
  const { data: pricing } = usePricingOffer(offerId);
  const creditLimit = offer?.creditLimitAmount ?? 0;

  /** Resolves to whether the plan was changed. */
  const changePlan = async (plan: PAYMENT_PLAN) => {
    const isSplit = plan === PAYMENT_PLAN.SPLIT_PAY;
    // Deferring nothing would leave the bill on pay in full.
    if (!offer || (isSplit && creditLimit === 0)) return false;
    try {
      await updateOffer(offerId, { creditUtilizationAmount: isSplit ? creditLimit : 0 });
      return true;
    } catch {
      return false;
    }
  };

  return {
    currentPlan: paymentPlan,
    canSplit: creditLimit > 0,
    billPayFeePercent: pricing?.debitCardFeePercent ?? undefined,
    isLoading,
    unread,
    changePlan,
  };
}
