/**
 * Tells the card part of a payment from the ORVA_FUNDS part.
 */
export const PaymentMethodBreakdownMethod = Object.freeze({
  CARD: 'CARD',
  ORVA_FUNDS: 'ORVA_FUNDS',
});
export type PaymentMethodBreakdownMethod = keyof typeof PaymentMethodBreakdownMethod;
