/*
 * Decides whether fee texts are looked up under the pricing context. The feature flag and a known
 * offer allow the pricing to be read, and the pricing then has to name a draw fee. In all other
 * cases the context is undefined.
 */
import { usePricingConsumerGA } from '@qvo/experimentation';
import { useGetPricingOffer } from '@qvo/providers/api/codegen/offers/offers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** Texts looked up in this context say "processing fee" and "credit card surcharge". */
export const FEE_NAMING_CONTEXT = 'pricingGA';

export function useFeeNamingContext(): { feeNamingContext?: typeof FEE_NAMING_CONTEXT } {
  const { isPricingConsumerGAEnabled } = usePricingConsumerGA();
  const { categoryType } = useProduct();
  const { offerId } = useAccount();
  const { data: pricing } = useGetPricingOffer(
    { offerId },
    { categoryType },
    { query: { enabled: Boolean(offerId) && isPricingConsumerGAEnabled } },
  );
  // The comparison with null lets a draw fee of 0 count as a price; a truthiness test would not.
  const isGAPricing = isPricingConsumerGAEnabled && pricing?.drawFeePercent != null;
  return { feeNamingContext: isGAPricing ? FEE_NAMING_CONTEXT : undefined };
}
