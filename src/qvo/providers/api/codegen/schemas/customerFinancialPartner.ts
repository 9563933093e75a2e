/**
 * Freezing stops runtime edits, so a new partner is added here.
 */
export const CustomerFinancialPartner = Object.freeze({
  BLUE_RIDGE_BANK: 'BLUE_RIDGE_BANK',
  COLUMN: 'COLUMN',
  LEAD_BANK: 'LEAD_BANK',
});
export type CustomerFinancialPartner = keyof typeof CustomerFinancialPartner;
