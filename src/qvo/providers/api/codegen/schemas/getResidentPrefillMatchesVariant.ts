/**
 * Three variants, where CONTROL is a value rather than an absence.
 */
export const GetResidentPrefillMatchesVariant = Object.freeze({
  CONTROL: 'CONTROL',
  COMBINED: 'COMBINED',
  SEPARATE: 'SEPARATE',
});
export type GetResidentPrefillMatchesVariant = keyof typeof GetResidentPrefillMatchesVariant;
