interface Lines {
  addressLine1?: string;
  addressLine2?: string;
}

/** Both lines of a street address as one; blank ones are left out. */
export const formatStreet = ({ addressLine1, addressLine2 }: Lines = {}, separator = ' ') =>
  [addressLine1, addressLine2].filter((line) => line?.trim()).join(separator);

interface Place {
  city?: string;
  state?: string;
  zipCode?: string;
}

export const formatPlace = ({ city = '', state = '', zipCode = '' }: Place = {}) =>
  `${city}, ${state} ${zipCode}`;
