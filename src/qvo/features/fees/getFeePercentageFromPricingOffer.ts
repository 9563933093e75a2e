import { roundHalfUp } from '@qvo/utils/money';

/** A rate of 0.0125 gives 1.25. */
export const getFeePercentageFromPricingOffer = (rate: number | null | undefined): number =>
  roundHalfUp((rate || 0) * 100, 2);
