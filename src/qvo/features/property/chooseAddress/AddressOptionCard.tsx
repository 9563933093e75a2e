/*
 * Offers one address as a selectable card, headed by the property name or, without one, by the
 * first address line. In the second case that line is removed from the details underneath, so it
 * does not appear twice.
 */
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';

import { AddressDetails, type AddressData } from './AddressDetails';

const { stacks } = getTheme().spacing;

/**
 * The address fields sit flat among the props and are gathered by the rest parameter. A new prop
 * that is not part of the address must be destructured by name, or it ends up in `address`.
 */
interface Props extends AddressData {
  /**
   * An empty name counts as none, for the heading as well as for its test ID.
   */
  propertyName?: string;
  selected: boolean;
  disabled?: boolean;
  onPress: () => void;
  addressDetailsTextColor?: ColorPath;
  testID: string;
}

export const AddressOptionCard = ({
  propertyName,
  selected,
  disabled,
  onPress,
  addressDetailsTextColor,
  testID,
  ...address
}: Props) => (
  <SelectorCard
    selected={selected}
    disabled={disabled}
    onPress={onPress}
    elevation="raised"
    testID={testID}
  >
    <SessionReplayMaskAll>
      <Stack space={stacks.spacing_25}>
        <Typography
          numberOfLines={1}
          testID={`${testID}-${propertyName ? 'property-name' : 'address-line1'}`}
        >
          {propertyName || address.addressLine1}
        </Typography>
        <AddressDetails
          addressData={{
            ...address,
            addressLine1: propertyName ? address.addressLine1 : undefined,
          }}
          textColor={addressDetailsTextColor}
          testID={`${testID}-address-details`}
        />
      </Stack>
    </SessionReplayMaskAll>
  </SelectorCard>
);
