import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useGetPricingOffer } from '../codegen/offers/offers';

/** The rates of an offer in the current category. Every reader shares one cached request. */
export function usePricingOffer(offerId: string | undefined) {
  const { categoryType } = useProduct();
  return useGetPricingOffer(
    { offerId },
    { categoryType },
    { query: { enabled: Boolean(offerId) && Boolean(categoryType) } },
  );
}
