import { usePricingConsumerGA } from '@qvo/experimentation';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { usePricingOffer } from '@qvo/providers/api/hooks/usePricingOffer';
import { getUnread } from '@qvo/providers/api/reads';
import { roundHalfUp } from '@qvo/utils/money';

import { getFeePercentageFromPricingOffer as toPercent } from './getFeePercentageFromPricingOffer';

function useFeeOfferId() {
  const { isInBillsOnboarding, isLoading } = useBillsOnboarding();
  const account = useAccount({ enabled: !isLoading && !isInBillsOnboarding });
  const multiBill = useMultiBillAccount({ enabled: !isLoading && Boolean(isInBillsOnboarding) });
  return isInBillsOnboarding ? multiBill.offerId : account.offerId;
}

/** The fees of an offer, by default the account's first, in percent. All are 0 until loaded. */
export function usePaymentFees(offerId?: string) {
  const firstOfferId = useFeeOfferId();
  const { isPricingConsumerGAEnabled } = usePricingConsumerGA();
  const query = usePricingOffer(offerId ?? firstOfferId);
  const { data: pricing, isFetching, isLoading } = query;

  const billPaymentFeePercent = toPercent(pricing?.debitCardFeePercent);
  // Older pricing gives the whole fee of a credit card, GA pricing only the surcharge.
  const creditCardFeePercent =
    isPricingConsumerGAEnabled && pricing?.drawFeePercent != null
      ? toPercent(pricing.creditCardFeeSurcharge)
      : Math.max(
          roundHalfUp(toPercent(pricing?.creditCardFeePercent) - billPaymentFeePercent, 2),
          0,
        );

  return {
    billPaymentFeePercent,
    debitCardFeePercent: 0,
    creditCardFeePercent,
    periodicFeePercent: toPercent(pricing?.creditUtilizationFeePercent),
    isFetching,
    isLoading,
    isFeesReady: Boolean(pricing),
    unread: getUnread(query),
  };
}
