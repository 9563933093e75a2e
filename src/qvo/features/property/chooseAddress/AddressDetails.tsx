/*
 * Breaks an address into at most three rows of text and leaves out those without content.
 */
import { Stack } from '@qvo/design-system/layout/Stack';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';

import { formatPlace, formatStreet } from '../formatAddress';

export interface AddressData {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zipCode?: string;
  unitLabel?: string;
}

interface Props {
  addressData: AddressData;
  textColor?: ColorPath;
  testID: string;
}

export const AddressDetails = ({
  addressData,
  textColor = 'tokens.text.default',
  testID,
}: Props) => {
  const { addressLine1, addressLine2, city, state, zipCode, unitLabel } = addressData;
  // With a unit label the street lines share one row, so that the label gets its own. The last row
  // needs city, state and zip code together: if one is missing, the whole row goes, which avoids a
  // half-filled place.
  const lines = [
    ...(unitLabel ? [formatStreet(addressData, ', '), unitLabel] : [addressLine1, addressLine2]),
    city && state && zipCode && formatPlace(addressData),
  ].filter(Boolean);
  return (
    <Stack testID={testID}>
      {lines.map((line, index) => (
        <Typography key={index} type="body.md" color={textColor}>
          {line}
        </Typography>
      ))}
    </Stack>
  );
};
