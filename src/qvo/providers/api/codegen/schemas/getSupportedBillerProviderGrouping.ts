/**
 * Adds INCOME_TAX to the groupings in the supported categories response; the two objects are
 * edited separately.
 */
export const GetSupportedBillerProviderGrouping = Object.freeze({
  UTILITIES: 'UTILITIES',
  INTERNET_PHONE_TV: 'INTERNET_PHONE_TV',
  AUTO: 'AUTO',
  CHILDCARE: 'CHILDCARE',
  MORTGAGE: 'MORTGAGE',
  INCOME_TAX: 'INCOME_TAX',
});
export type GetSupportedBillerProviderGrouping = keyof typeof GetSupportedBillerProviderGrouping;
