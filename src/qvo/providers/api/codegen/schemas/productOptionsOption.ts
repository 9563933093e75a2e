/**
 * Offers PAY_IN_FULL only; the payment plan types also have SPLIT_RENT.
 */
export const ProductOptionsOption = Object.freeze({
  PAY_IN_FULL: 'PAY_IN_FULL',
});
export type ProductOptionsOption = keyof typeof ProductOptionsOption;
