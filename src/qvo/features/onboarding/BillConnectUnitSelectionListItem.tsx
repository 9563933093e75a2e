/*
 * Draws a pressable row with a title and a radio icon. It keeps no state: the parent passes
 * selected and changes it in onPress, and the same flag drives both the icon and the state given
 * to screen readers.
 */
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { RadioIcon } from '@qvo/design-system/cards/RadioIcon';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Typography, type TypographyProps } from '@qvo/design-system/theme/Typography';

interface Props {
  title: string;
  selected?: boolean;
  onPress: () => void;
  textType?: TypographyProps['type'];
  /**
   * The radio icon gets the same ID with "-radio" appended.
   */
  testID: string;
}

export const BillConnectUnitSelectionListItem = ({
  title,
  selected = false,
  onPress,
  textType = 'body',
  testID,
}: Props) => (
  <AnimatedPressable
    accessibilityRole="button"
    accessibilityState={{ selected }}
    onPress={onPress}
    testID={testID}
  >
    <Columns space={4} alignY="center" paddingY={4}>
      <Column>
        <Typography type={textType}>{title}</Typography>
      </Column>
      <RadioIcon selected={selected} testID={`${testID}-radio`} />
    </Columns>
  </AnimatedPressable>
);
