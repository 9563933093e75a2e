import { Analytics } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';

import type { PaymentStatusFull } from '../codegen/models';
import { LineItemLineItemType } from '../codegen/schemas/lineItemLineItemType';
import { unlessRefused } from '../reads';
import { useAccount } from './useAccount';
import { usePricingOffer } from './usePricingOffer';

const { INTEREST_RATE_PERCENTAGE, BP_FEE_PERCENTAGE } = Analytics.UserProperties;

/** Whether paying now would still save interest. A bare cutoff date ends at 00:00 UTC. */
export function canSaveOnInterest(payment?: PaymentStatusFull, statementCutoffDate?: string) {
  const hasInterest = payment?.lineItems?.some(
    ({ lineItemType }) => lineItemType === LineItemLineItemType.PERIODIC_FEE,
  );
  return Boolean(hasInterest) && Date.now() < Date.parse(statementCutoffDate ?? '');
}

/** Whether fees use the presentation with a periodic fee, and whether to nudge paying early. */
export function useFrontendPricingQ32025(
  payment?: PaymentStatusFull,
  statementCutoffDate?: string,
) {
  const { isFeatureFlagEnabled, isInitialized } = useExperimentation();
  const { setUserProperty } = useAnalytics();
  const query = usePricingOffer(useAccount().offerId);
  const { data: pricing, isLoading } = query;
  const { creditUtilizationFeePercent: interestRate, debitCardFeePercent: billRate } =
    pricing ?? {};

  const isFlagOn = isFeatureFlagEnabled(AmplitudeFeatureFlag.FrontendPricingQ32025);
  // Only an explicit null opts out, so this is also true while the offer loads.
  const isShown =
    isFlagOn && (pricing?.newCreditUtilizationFeeUx === true || interestRate !== null);

  const reportRates = useEffectEvent(() => {
    void setUserProperty?.(INTEREST_RATE_PERCENTAGE, (interestRate ?? 0) * 100);
    if (billRate) void setUserProperty?.(BP_FEE_PERCENTAGE, billRate * 100);
  });
  useEffect(() => {
    if (isShown) reportRates();
  }, [isShown, interestRate, billRate]);

  return {
    showFrontendPricingQ32025: isShown,
    shouldShowPricingQ32025Nudge: isFlagOn && canSaveOnInterest(payment, statementCutoffDate),
    isLoading: !isInitialized || isLoading,
    /** With the flag on, the presentation decides which amounts and dates show. */
    reads: isFlagOn ? unlessRefused(query) : [],
  };
}
