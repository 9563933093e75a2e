/**
 * Separates a balance that is too high or too low from an invalid one, with UNKNOWN as its own
 * code.
 */
export const EmbedEligibilityFailureCode = Object.freeze({
  BALANCE_TOO_HIGH: 'BALANCE_TOO_HIGH',
  BALANCE_TOO_LOW: 'BALANCE_TOO_LOW',
  BP_WINDOW: 'BP_WINDOW',
  INVALID_BALANCE: 'INVALID_BALANCE',
  INVALID_PRODUCT: 'INVALID_PRODUCT',
  RELINK_PROPERTY: 'RELINK_PROPERTY',
  UNKNOWN: 'UNKNOWN',
});
export type EmbedEligibilityFailureCode = keyof typeof EmbedEligibilityFailureCode;
