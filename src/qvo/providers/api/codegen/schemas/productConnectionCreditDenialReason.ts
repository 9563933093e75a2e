/**
 * FROZEN is the sole denial reason that this type can express.
 */
export const ProductConnectionCreditDenialReason = Object.freeze({
  FROZEN: 'FROZEN',
});
export type ProductConnectionCreditDenialReason = keyof typeof ProductConnectionCreditDenialReason;
