import type { Address } from '@qvo/providers/api/codegen/models';
import type { CardBillingDetails } from '@qvo/services/cardProcessor/contract';
import { stateNameMap } from '@qvo/utils/usStates';

import type { AddCardFormValues } from './useAddCardSchema';

/** The billing details of a filled form. Without a property address the typed one counts. */
export function toBillingDetails(
  values: AddCardFormValues,
  propertyAddress?: Address,
): CardBillingDetails {
  const [line1, line2, city, state, postalCode] = propertyAddress
    ? [
        propertyAddress.addressLine1,
        propertyAddress.addressLine2,
        propertyAddress.city,
        propertyAddress.state,
        propertyAddress.zipCode,
      ]
    : [values.addressLineOne, values.addressLineTwo, values.city, values.state, values.zip];
  return {
    name: values.name,
    address: {
      line1: line1 ?? '',
      line2: line2 ?? '',
      city: city ?? '',
      state: state ?? '',
      postalCode: postalCode ?? '',
      country: 'US',
    },
  };
}

/** The address as the fields of a card's form hold it. */
export const toAddressFields = ({
  addressLine1 = '',
  addressLine2 = '',
  city = '',
  state = '',
  zipCode = '',
}: Address = {}) => ({
  addressLineOne: addressLine1,
  addressLineTwo: addressLine2,
  city,
  state,
  zip: zipCode,
});

/** A stored address may spell its state out. */
export const toStateCode = (state = '') =>
  Object.hasOwn(stateNameMap, state) ? stateNameMap[state as keyof typeof stateNameMap] : state;
