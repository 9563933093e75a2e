import { usePricingConsumerGA } from '@qvo/experimentation';
import { useGetPricingOffer } from '@qvo/providers/api/codegen/offers/offers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** The context under which texts name the fees by the newer pricing. */
export const FEE_NAMING_CONTEXT = 'pricingGA';

/** 0.0125 gives 1.25. */
export const getFeePercentageFromPricingOffer = (rate: number | null | undefined): number =>
  Math.round((rate || 0) * 10_000) / 100;

function usePricing() {
  const { isPricingConsumerGAEnabled } = usePricingConsumerGA();
  const { categoryType } = useProduct();
  const { offerId } = useAccount();
  const { data, isLoading } = useGetPricingOffer(
    { offerId },
    { categoryType },
    { query: { enabled: Boolean(offerId) && Boolean(categoryType) } },
  );
  return { data, isLoading, isGA: isPricingConsumerGAEnabled && data?.drawFeePercent != null };
}

/** What the customer's offer charges for payments, in per cent. */
export function usePaymentFees() {
  const { data, isLoading, isGA } = usePricing();
  const billPaymentFeePercent = getFeePercentageFromPricingOffer(data?.debitCardFeePercent);
  // The older pricing names the whole fee of a credit card, the newer one what is added to it.
  const wholeCardFee = getFeePercentageFromPricingOffer(data?.creditCardFeePercent);
  return {
    billPaymentFeePercent,
    creditCardFeePercent: isGA
      ? getFeePercentageFromPricingOffer(data?.creditCardFeeSurcharge)
      : Math.max(Number((wholeCardFee - billPaymentFeePercent).toFixed(2)), 0),
    isLoading,
  };
}

export function useFeeNamingContext(): { feeNamingContext?: typeof FEE_NAMING_CONTEXT } {
  return { feeNamingContext: usePricing().isGA ? FEE_NAMING_CONTEXT : undefined };
}
