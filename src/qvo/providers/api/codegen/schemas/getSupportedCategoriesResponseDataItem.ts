/**
 * Not the connection categories: here the names are AUTO and INTERNET_PHONE_TV, there AUTOLOAN and
 * TELECOM.
 */
export const GetSupportedCategoriesResponseDataItem = Object.freeze({
  UTILITIES: 'UTILITIES',
  INTERNET_PHONE_TV: 'INTERNET_PHONE_TV',
  AUTO: 'AUTO',
  CHILDCARE: 'CHILDCARE',
  MORTGAGE: 'MORTGAGE',
});
export type GetSupportedCategoriesResponseDataItem =
  keyof typeof GetSupportedCategoriesResponseDataItem;
