/*
 * Draws one pressable row of the property search, with the property's name, two address lines and
 * a chevron. Like its address counterpart it has no state, hands presses to `onPress` and keeps
 * its texts inside `SessionReplayMaskAll`, where further personal text belongs too.
 */
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { ChevronRightIcon } from '@qvo/assets/icons';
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
 * Both address lines are required, whereas a property may lack a name. The title element is
 * rendered even then, just without text, and the test ids inside the row repeat in every row.
 */
interface Props {
  title?: string;
  addressLine1: string;
  addressLine2: string;
  onPress: () => void;
  testID: string;
}

export const BillConnectPropertySearchListItem = ({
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
            <Typography type="section.title" testID="property-name">
              {title}
            </Typography>
            <Typography testID="property-address-line-1">{addressLine1}</Typography>
            <Typography testID="property-address-city-state-zip">{addressLine2}</Typography>
          </Stack>
        </SessionReplayMaskAll>
      </Column>
      <ChevronRightIcon color={tokens['icon.primary']} />
    </Columns>
  </AnimatedPressable>
);
