/*
 * Draws a pressable row with a label and a chevron, and leaves what happens on a press to the
 * caller.
 */
import { ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';

const { tokens } = getTheme().colors;

interface Props {
  label: string;
  /**
   * Yields three ids: for "licenses-button" the row keeps that id, the element that takes the
   * press is "licenses-button-pressable" and the icon is "licenses-button-chevron".
   */
  testID: string;
  onPress: () => void;
}

/** A list row that opens something. */
export function ClickableRow({ label, testID, onPress }: Props) {
  return (
    <AnimatedPressable accessibilityRole="button" onPress={onPress} testID={`${testID}-pressable`}>
      <Box paddingY={4}>
        <ListItem
          label={label}
          testID={testID}
          trailing={
            <ChevronRightIcon
              width={24}
              height={24}
              color={tokens['icon.primary']}
              testID={`${testID}-chevron`}
            />
          }
        />
      </Box>
    </AnimatedPressable>
  );
}
