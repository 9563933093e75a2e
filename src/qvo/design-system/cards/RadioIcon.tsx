/*
 * Draws the circle of a radio choice from two flags. An enabled, selected one is an icon, and the
 * three other combinations are a bordered View, so a choice that is both selected and disabled
 * looks like an unselected disabled one.
 */
import { View } from 'react-native';

import { SelectedRadioCircleIcon } from '@qvo/assets/icons';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';

/**
 * Shared by the icon and the empty circle, so selecting does not shift the layout.
 */
const size = getTheme().spacing.spacing_150;

const styles = createStyleSheet(({ colors: { tokens }, radius }) => ({
  circle: {
    base: {
      width: size,
      height: size,
      borderRadius: radius.full,
      borderWidth: 1,
      borderColor: tokens['border.default'],
    },
    variants: {
      disabled: {
        true: {
          backgroundColor: tokens['surface.disabled'],
          borderColor: tokens['border.disabled'],
        },
      },
    },
  },
}));

interface RadioIconProps {
  selected?: boolean;
  disabled?: boolean;
  testID?: string;
}

/** The circle of a radio choice; a disabled one never shows the mark. */
export const RadioIcon = ({ selected = false, disabled = false, testID }: RadioIconProps) =>
  selected && !disabled ? (
    <SelectedRadioCircleIcon width={size} height={size} testID={testID} />
  ) : (
    <View style={styles.resolve('circle', { disabled })} testID={testID} />
  );
