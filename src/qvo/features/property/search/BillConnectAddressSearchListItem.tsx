/*
 * Draws one pressable row of the address search, with a bold title, one or two subdued lines and
 * an arrow. It keeps no state and passes a press straight to `onPress`. The texts sit inside
 * `SessionReplayMaskAll`, so another line that shows part of an address belongs in there as well.
 */
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { ArrowRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/**
 * `testID` names the row, while the ids of the texts inside are fixed and repeat from row to row.
 */
interface Props {
  title: string;
  addressLine1: string;
  /**
   * When it is missing or empty, the row leaves the line out altogether, so no blank space
   * remains.
   */
  addressLine2?: string;
  onPress: () => void;
  testID: string;
}

export const BillConnectAddressSearchListItem = ({
  title,
  addressLine1,
  addressLine2,
  onPress,
  testID,
}: Props) => (
  <AnimatedPressable accessibilityRole="button" onPress={onPress} testID={testID}>
    <Columns space={stacks.spacing_100} alignY="center" paddingY={stacks.spacing_100}>
      <Column>
        <SessionReplayMaskAll>
          <Stack space={stacks.spacing_25}>
            <Typography type="body.bold" testID="address-search-item-title">
              {title}
            </Typography>
            <Typography color="tokens.text.subdued" testID="address-search-item-line-1">
              {addressLine1}
            </Typography>
            {addressLine2 ? (
              <Typography color="tokens.text.subdued" testID="address-search-item-line-2">
                {addressLine2}
              </Typography>
            ) : null}
          </Stack>
        </SessionReplayMaskAll>
      </Column>
      <ArrowRightIcon color={tokens['icon.primary']} />
    </Columns>
  </AnimatedPressable>
);
