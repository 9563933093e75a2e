/*
 * Turns a card's brand code into text for display.
 */
import { CardBrand } from '@qvo/providers/api/codegen/schemas/cardBrand';

const brandNames: Readonly<Record<CardBrand, string>> = {
  AMERICAN_EXPRESS: 'American Express',
  DISCOVER: 'Discover',
  MASTERCARD: 'Mastercard',
  VISA: 'Visa',
  DINERS_CLUB: 'Diners Club',
  JCB: 'JCB',
  UNIONPAY: 'UnionPay',
  GIROCARD: 'Girocard',
  EFTPOS_AUSTRALIA: 'eftpos',
  UNKNOWN: 'Card',
};

/**
 * `Object.hasOwn` skips inherited keys, so a brand such as 'toString' is not taken for a table
 * entry.
 */
const isKnown = (brand: string): brand is CardBrand => Object.hasOwn(brandNames, brand);

/**
 * 'VISA' gives 'Visa', a code outside the table comes back unchanged, and an empty one gives
 * undefined.
 */
export function formatBrand(brand?: string): string | undefined {
  if (!brand) return undefined;
  return isKnown(brand) ? brandNames[brand] : brand;
}

/** The name that the server has chosen, even an empty one, else our own. */
export const getCardBrandDisplayText = (displayText?: string, brand?: string) =>
  displayText ?? formatBrand(brand);
