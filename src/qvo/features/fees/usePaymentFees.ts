/*
 * Turns the pricing of an offer into the fee percentages to display. The offer is the caller's or,
 * failing that, the one of the account in use. The result is a union told apart by `isFeesReady`,
 * so callers have to check it before they can treat the fees as numbers.
 */
import { usePricingConsumerGA } from '@qvo/experimentation';
import type { PricingOffer } from '@qvo/providers/api/codegen/models';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { usePricingOffer } from '@qvo/providers/api/hooks/usePricingOffer';
import { roundHalfUp } from '@qvo/utils/money';

import { getFeePercentageFromPricingOffer as toPercent } from './getFeePercentageFromPricingOffer';

/**
 * Neither account is enabled until the onboarding state has loaded; from then on exactly one is,
 * and its offer is the one returned.
 */
function useFeeOfferId() {
  const { isInBillsOnboarding, isLoading } = useBillsOnboarding();
  const account = useAccount({ enabled: !isLoading && !isInBillsOnboarding });
  const multiBill = useMultiBillAccount({ enabled: !isLoading && Boolean(isInBillsOnboarding) });
  return isInBillsOnboarding ? multiBill.offerId : account.offerId;
}

interface Fees {
  billPaymentFeePercent: number;
  debitCardFeePercent: number;
  creditCardFeePercent: number;
  periodicFeePercent: number;
}
/** Without its prices an offer has no fees to show, which is not the same as fees of 0%. */
type Unread = { [Name in keyof Fees]?: undefined };

/**
 * The surcharge is used only if the flag is on and the offer has a draw fee, 0 included. Otherwise
 * 2.99 - 2.5 gives 0.4900000000000002 in floating point, hence the rounding to 0.49.
 */
function toFees(pricing: PricingOffer, isPricingConsumerGAEnabled: boolean): Fees {
  const billPaymentFeePercent = toPercent(pricing.debitCardFeePercent);
  // Older pricing gives the whole fee of a credit card, GA pricing only the surcharge.
  const creditCardFeePercent =
    isPricingConsumerGAEnabled && pricing.drawFeePercent != null
      ? toPercent(pricing.creditCardFeeSurcharge)
      : Math.max(
          roundHalfUp(toPercent(pricing.creditCardFeePercent) - billPaymentFeePercent, 2),
          0,
        );
  // The bill payment fee is itself taken from the debit card price, so paying by debit card adds
  // nothing on top of it.
  return {
    billPaymentFeePercent,
    debitCardFeePercent: 0,
    creditCardFeePercent,
    periodicFeePercent: toPercent(pricing.creditUtilizationFeePercent),
  };
}

/** The fees of an offer, by default the account's first, in percent. */
export function usePaymentFees(offerId?: string) {
  const firstOfferId = useFeeOfferId();
  const { isPricingConsumerGAEnabled } = usePricingConsumerGA();
  const query = usePricingOffer(offerId ?? firstOfferId);
  const { data: pricing, isFetching, isLoading } = query;

  const fees: ({ isFeesReady: true } & Fees) | ({ isFeesReady: false } & Unread) = pricing
    ? { isFeesReady: true, ...toFees(pricing, isPricingConsumerGAEnabled) }
    : { isFeesReady: false };
  return { ...fees, isFetching, isLoading, reads: [query] };
}
