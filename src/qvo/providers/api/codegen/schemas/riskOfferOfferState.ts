/**
 * Omits the CANCELED and NOTSET states of a product connection offer.
 */
export const RiskOfferOfferState = Object.freeze({
  ACTIVE: 'ACTIVE',
  APPROVED: 'APPROVED',
  DENIED: 'DENIED',
  PENDING: 'PENDING',
});
export type RiskOfferOfferState = keyof typeof RiskOfferOfferState;
