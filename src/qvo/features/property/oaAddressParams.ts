/*
 * Turns an unlisted property's address into route params and back. In the params `state` travels
 * as `addressState`, and the hook gives it back its own name.
 */
import type { Address } from '@qvo/providers/api/codegen/models';
import { useTextParams } from '@qvo/navigation/useTextParams';

/** The address of an unlisted property, passed between screens as route params. */
export interface OAAddress extends Address {
  propertyName?: string;
}

/**
 * Each field is listed by hand, so whatever else an Address carries stays out of the URL.
 */
export const toOAAddressParams = ({ state, ...address }: OAAddress) => ({
  addressLine1: address.addressLine1,
  addressLine2: address.addressLine2,
  city: address.city,
  addressState: state,
  zipCode: address.zipCode,
  propertyName: address.propertyName,
});

export function useOAAddress(): OAAddress {
  const { addressLine1, addressLine2, city, addressState, zipCode, propertyName } = useTextParams();
  return { addressLine1, addressLine2, city, state: addressState, zipCode, propertyName };
}
