/*
 * Sorts loose address values into the type that picks an address template.
 */
import type { AddressType } from './cardTemplates';
import type { CardValues } from './useOnboardingCombinedPrefillsCardTemplate';

export const hasValidAddressData = (data: CardValues = {}) =>
  Boolean(data.addressLine1 && data.city && data.state && data.zipCode);

export const hasPartialAddressData = (data: CardValues = {}) =>
  Boolean(data.propertyName) && !hasValidAddressData(data);

export function getAddressType(data: CardValues | undefined): AddressType {
  // The name is checked first, so it wins even over a complete street, city, state and zip code.
  if (data?.propertyName) return 'inn';
  return hasValidAddressData(data) ? 'oon' : 'search';
}
