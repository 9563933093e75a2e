/*
 * Draws an icon centered in a round, clipped container. The icon's side follows from the diameter
 * unless it is given, and the caller's `style` comes last, so it can override the computed size
 * and colors.
 */
import { View } from 'react-native';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import type { Drawing } from '@qvo/assets/icons';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';

const { colors, spacing } = getTheme();

const ICON_SHARE = 0.6;

export interface CircleIconProps {
  icon: Drawing;
  /** Diameter in px, by default 40. */
  buttonSize?: number;
  /** px, by default 0.6 of the diameter. */
  iconSize?: number;
  iconColor?: ColorValue;
  backgroundColor?: ColorValue;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const styles = createStyleSheet(({ radius }) => ({
  circle: {
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
}));

export const CircleIcon = ({
  icon: Icon,
  buttonSize,
  iconSize,
  iconColor = colors.tokens['text.link'],
  backgroundColor = 'transparent',
  opacity,
  style,
  testID,
}: CircleIconProps) => {
  // With `||` a size of 0 also falls back to the default diameter, whereas an `iconSize` of 0 is
  // kept below. By default the icon's side is 0.6 × 40 = 24 px.
  const diameter = buttonSize || spacing.spacing_250;
  const iconSide = iconSize ?? ICON_SHARE * diameter;
  return (
    <View
      testID={testID}
      style={[
        styles.circle,
        { width: diameter, height: diameter, backgroundColor, opacity },
        style,
      ]}
    >
      <Icon width={iconSide} height={iconSide} color={iconColor} />
    </View>
  );
};
