/**
 * Requests and account lookups alias this, so a new product reaches them.
 */
export const ProductConnectionProductType = Object.freeze({
  RENT: 'RENT',
  MULTI_BILL: 'MULTI_BILL',
});
export type ProductConnectionProductType = keyof typeof ProductConnectionProductType;
