/**
 * The source for many request and status categories, so removing a member narrows them all.
 * DISCARDED is a category too.
 */
export const ProductConnectionCategoryType = Object.freeze({
  SPLIT_RENT: 'SPLIT_RENT',
  MOVE_IN: 'MOVE_IN',
  DISCARDED: 'DISCARDED',
  UTILITIES: 'UTILITIES',
  TELECOM: 'TELECOM',
  INSURANCE: 'INSURANCE',
  AUTOLOAN: 'AUTOLOAN',
  MORTGAGE: 'MORTGAGE',
  CHILDCARE: 'CHILDCARE',
});
export type ProductConnectionCategoryType = keyof typeof ProductConnectionCategoryType;
