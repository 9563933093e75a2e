/**
 * The multi-bill pay type aliases this object, so edits reach both.
 */
export const BillStatusOrvaVozezarePayType = Object.freeze({
  VIRTUAL_CARD: 'VIRTUAL_CARD',
  STANDARD_DDA: 'STANDARD_DDA',
  EARLY_PAY_DDA: 'EARLY_PAY_DDA',
});
export type BillStatusOrvaVozezarePayType = keyof typeof BillStatusOrvaVozezarePayType;
