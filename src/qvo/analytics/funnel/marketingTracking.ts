/*
 * Turns customer, product and card data into the values that the funnel events carry. These are
 * pure functions: phones are normalized first and hashed afterwards, since a digest matches only
 * when both sides hashed the same text.
 */
import { sha256 } from '@noble/hashes/sha2';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils';

import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';

/** Marketing partners match customers by these digests and never learn the values. */
export const mapValuesToHashedSha256 = <Key extends string>(values: Record<Key, string>) =>
  Object.fromEntries(
    Object.entries<string>(values).map(([key, value]) => [
      key,
      bytesToHex(sha256(utf8ToBytes(value))),
    ]),
  ) as Record<Key, string>;

export const normalizedAuthenticatedOrvaUserPhone = <Phone extends string | undefined>(
  phone: Phone,
) => (phone?.startsWith('+1') && phone.length === 12 ? phone.slice(2) : phone);

/**
 * Account phones have no plus sign, so 11 characters are expected here: 15551234567 becomes
 * 5551234567, the same text that +15551234567 yields above, and both get the same digest.
 */
export const normalizedAccountCustomerPhone = (phone: string) =>
  phone.startsWith('1') && phone.length === 11 ? phone.slice(1) : phone;

export function productConnectionToProductTypeMarketingTrackingValue({
  productType,
  categoryType,
}: ProductConnection): string {
  // Tested before the category, so a multi-bill connection needs none.
  if (productType === ProductConnectionProductType.MULTI_BILL) return 'MULTI_BILL';
  if (categoryType === ProductConnectionCategoryType.SPLIT_RENT) return 'RENT_SPLIT_LEGACY';
  if (categoryType === ProductConnectionCategoryType.MOVE_IN) return 'MOVE_IN';
  // Callers must catch this; `getProductType` does.
  throw new Error('Unrecognized Product Connection Category Type was received');
}

const CARD_NETWORKS: Readonly<Record<string, string>> = {
  AMERICAN_EXPRESS: 'AmericanExpress',
  DINERS_CLUB: 'DinersClub',
  EFTPOS_AUSTRALIA: 'eftpos',
  UNKNOWN: 'card',
};

export function formatCardBrand(brand: string | undefined): string | undefined {
  if (!brand) return undefined;
  // VISA becomes `visa`, whereas "Some Card" becomes `SomeCard` with its capitals kept.
  return (
    CARD_NETWORKS[brand] ?? (brand.includes(' ') ? brand.replaceAll(' ', '') : brand.toLowerCase())
  );
}
