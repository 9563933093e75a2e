/**
 * Spells PENDINGEVALUATE without an underscore; the current states omit both members.
 */
export const ProductConnectionOfferStateLegacy = Object.freeze({
  INITIATED: 'INITIATED',
  PENDINGEVALUATE: 'PENDINGEVALUATE',
});
export type ProductConnectionOfferStateLegacy = keyof typeof ProductConnectionOfferStateLegacy;
