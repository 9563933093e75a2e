/**
 * UNKNOWN is a real member, so it differs from a missing code.
 */
export const IneligibilityReasonCode = Object.freeze({
  ACCOUNT_STATUS: 'ACCOUNT_STATUS',
  CARD_TYPE: 'CARD_TYPE',
  TOS: 'TOS',
  UNKNOWN: 'UNKNOWN',
});
export type IneligibilityReasonCode = keyof typeof IneligibilityReasonCode;
