/**
 * NOTSET is an explicit string, so it is truthy, and it differs from a null or absent state.
 */
export const ProductConnectionOfferState = Object.freeze({
  ACTIVE: 'ACTIVE',
  APPROVED: 'APPROVED',
  CANCELED: 'CANCELED',
  DENIED: 'DENIED',
  NOTSET: 'NOTSET',
  PENDING: 'PENDING',
});
export type ProductConnectionOfferState = keyof typeof ProductConnectionOfferState;
