import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { useBillsOnboardingFunnelEvents } from './useBillsOnboardingFunnelEvents';
import { useSplitRentOnboardingFunnelEvents } from './useSplitRentOnboardingFunnelEvents';

interface Options {
  /** For events that carry the amount of the offer. */
  resolveBillAmount?: boolean;
  /** For the end of the sign-up, which carries the card's network. */
  resolvePaymentMethod?: boolean;
}

/**
 * The marketing funnel trackers for the product that the user signs up for. A tracker rejects when
 * analytics fails, so a caller that awaits one must catch that.
 */
export function useOnboardingFunnelEvents({
  resolveBillAmount,
  resolvePaymentMethod,
}: Options = {}) {
  const { categoryType } = useProduct();
  const bills = useBillsOnboardingFunnelEvents({ resolveBillAmount, resolvePaymentMethod });
  const splitRent = useSplitRentOnboardingFunnelEvents({
    resolveRentAmount: resolveBillAmount,
    resolvePaymentMethod,
  });
  return isMultiBillCategoryType(categoryType) ? bills : splitRent;
}
