/**
 * Members are lowercase, so comparing with 'CREDIT' would not match.
 */
export const CardCardType = Object.freeze({
  credit: 'credit',
  debit: 'debit',
  prepaid: 'prepaid',
  unknown: 'unknown',
});
export type CardCardType = keyof typeof CardCardType;
