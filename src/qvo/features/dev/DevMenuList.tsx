/*
 * Renders menu items as a scrollable list of pressable rows with dividers between them, and leaves
 * what a press does to the caller.
 */
import { ScrollView } from 'react-native';

import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * Read once when the module loads, not on each render.
 */
const { stacks } = getTheme().spacing;

export interface DevMenuItem {
  label: string;
  /**
   * A missing or empty description adds no second line to the row.
   */
  description?: string;
  onPress: () => void;
  /** Also the row's key. */
  testID: string;
}

/**
 * Test ids have to be unique within one list, because React uses them to tell the rows apart when
 * items appear or disappear, as the conditional rows of the developer menu do.
 */
export const DevMenuList = ({ menuItems }: { menuItems: readonly DevMenuItem[] }) => (
  <ScrollView>
    <Stack divider={<Divider />} background="tokens.background.lighter">
      {menuItems.map(({ label, description, onPress, testID }) => (
        <AnimatedPressable
          key={testID}
          accessibilityRole="button"
          onPress={onPress}
          testID={testID}
        >
          <Stack space={stacks.spacing_25} padding={stacks.spacing_100}>
            <Typography type="header.sm">{label}</Typography>
            {description ? (
              <Typography type="body.sm" color="tokens.text.subdued">
                {description}
              </Typography>
            ) : null}
          </Stack>
        </AnimatedPressable>
      ))}
    </Stack>
  </ScrollView>
);
