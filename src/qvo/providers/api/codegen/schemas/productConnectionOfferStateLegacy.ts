export const ProductConnectionOfferStateLegacy = Object.freeze({
  PENDINGEVALUATE: 'PENDINGEVALUATE',
});
export type ProductConnectionOfferStateLegacy = keyof typeof ProductConnectionOfferStateLegacy;
