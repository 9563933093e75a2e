/**
 * Gives the one ineligibility reason as a comparable constant.
 */
export const ProductEligibilityIneligibleReason = Object.freeze({
  ONLY_ONE_PRODUCT_ALLOWED: 'ONLY_ONE_PRODUCT_ALLOWED',
});
export type ProductEligibilityIneligibleReason = keyof typeof ProductEligibilityIneligibleReason;
