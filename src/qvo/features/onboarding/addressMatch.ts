/*
 * Turns a property and optional unit matched by the server into what the address screens need: an
 * address to display and, if there is a unit, the request that connects the biller. The two
 * addresses are built separately and may differ, so changing how a match looks does not change
 * what is sent.
 */
import type {
  Address,
  ConnectBillerRequest,
  Property,
  Unit,
} from '@qvo/providers/api/codegen/models';

import type { ShouldUseUnitAddress } from './useDirectIntegrationUtil';

/** An address that the server matched to the renter. */
export interface AddressMatch {
  property: Property;
  unit?: Unit;
}

export interface GetResidentPrefillMultiAddressMatch {
  addressMatch: AddressMatch;
  propertyId?: number;
  propertyName?: string;
  isMissingUnit: boolean;
  displayAddressAs: Required<Address>;
  /** Absent without a unit, which connecting requires. */
  connectBillerRequest?: ConnectBillerRequest;
}

/**
 * Fills each missing part with an empty text, so an absent address gives five empty fields.
 */
export const toFullAddress = (address: Address | undefined): Required<Address> => ({
  addressLine1: address?.addressLine1 ?? '',
  addressLine2: address?.addressLine2 ?? '',
  city: address?.city ?? '',
  state: address?.state ?? '',
  zipCode: address?.zipCode ?? '',
});

/**
 * Blank lines are dropped before joining: '1 Main St' with a second line of '  ' gives '1 Main St'
 * without trailing blanks.
 */
const joinLines = ({ addressLine1, addressLine2 }: Address = {}) =>
  [addressLine1, addressLine2].filter((line) => line?.trim()).join(' ');

export function mapAddressMatchToGetResidentPrefillMultiAddressMatch(
  shouldUseUnitAddress: ShouldUseUnitAddress,
  addressMatch: AddressMatch,
): GetResidentPrefillMultiAddressMatch {
  const { property, unit } = addressMatch;
  const match = { addressMatch, propertyId: property.propertyId, propertyName: property.name };
  // Without a unit the property's address is shown and no connect request is built.
  if (!unit) {
    return { ...match, isMissingUnit: true, displayAddressAs: toFullAddress(property.address) };
  }

  // Decides only the address in the request. The displayed one joins the property's lines and puts
  // the unit second: '1 Main St' with the label '4B' shows those as lines one and two, with the
  // city, state and zip code of the unit's address.
  const isUnitAddress = shouldUseUnitAddress(unit, unit.unit, property.propertyId);
  return {
    ...match,
    isMissingUnit: false,
    displayAddressAs: {
      ...toFullAddress(unit.address),
      addressLine1: joinLines(property.address),
      addressLine2: unit.label ?? unit.unit ?? '',
    },
    connectBillerRequest: {
      billerId: property.identityBillerId,
      billerPublicId: property.publicId ?? '',
      unit: unit.unit,
      ...toFullAddress(isUnitAddress ? unit.address : property.address),
    },
  };
}
