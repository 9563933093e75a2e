/** The states of an Orva Vozezare card. Each has its own surface color. */
export const OACardThemes = Object.freeze({
  PRE_BP: 'preBP',
  OPEN_BP: 'openBP',
  AVAILABLE: 'available',
  RENT_PAID: 'rentPaid',
  ALL_PAID: 'allPaid',
  PAST_DEADLINE: 'pastDeadline',
  DEFAULT: 'default',
});
export type OACardThemes = (typeof OACardThemes)[keyof typeof OACardThemes];
