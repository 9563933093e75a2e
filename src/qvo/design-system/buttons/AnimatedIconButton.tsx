/*
 * Draws a pressable icon whose opacity and scale live in two shared values. Press and hover
 * handlers start short timings on those values, and the animated style reads them, so the icon
 * moves without a React render per frame. The badge and the label sit outside the animated
 * wrapper, so they keep their full size and opacity while the icon changes.
 */
import { Pressable, View } from 'react-native';
import type { ColorValue, PressableProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import type { Drawing } from '@qvo/assets/icons';
import { useTouchTarget } from '@qvo/design-system/buttons/useTouchTarget';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';

const timing = { duration: 100 };

export interface AnimatedIconButtonProps extends Omit<PressableProps, 'children' | 'style'> {
  icon: Drawing;
  /** Below the icon; names the button unless `accessibilityLabel` does. */
  label?: string;
  labelColor?: ColorPath;
  iconColor?: ColorValue;
  /** Default 0.5. */
  pressOpacity?: number;
  /** Default 0.7. */
  hoverOpacity?: number;
  /** Default 0.8. */
  animationScale?: number;
  showBadge?: boolean;
}

const styles = createStyleSheet(({ colors }) => ({
  button: { flexDirection: 'column', alignItems: 'center' },
  badge: {
    position: 'absolute',
    top: 5,
    left: 20.7,
    width: 8,
    height: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.tokens['border.hover'],
    backgroundColor: colors.tokens['surface.brand.dark'],
  },
}));

/** An icon that shrinks and fades while it is pressed, with an optional label below it. */
export const AnimatedIconButton = ({
  icon: Icon,
  label,
  labelColor,
  iconColor,
  pressOpacity = 0.5,
  hoverOpacity = 0.7,
  animationScale = 0.8,
  showBadge = false,
  accessibilityLabel = label,
  ...props
}: AnimatedIconButtonProps) => {
  // Gets only the props that were not destructured above. Its result is spread after those props,
  // so it wins wherever both set the same key.
  const touchTarget = useTouchTarget(props);
  const opacity = useSharedValue(1);
  const scale = useSharedValue(1);
  const iconStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));
  // Hovering uses this alone, while a press also calls `scaleTo`. With the defaults a press takes
  // the icon to opacity 0.5 and scale 0.8 within 100 ms, and a hover takes it to opacity 0.7 at
  // full size.
  const fadeTo = (target: number) => opacity.set(withTiming(target, timing));
  const scaleTo = (target: number) => scale.set(withTiming(target, timing));

  // A caller can replace the role, which comes before the spread props, but not the style or the
  // handlers set after them.
  return (
    <Pressable
      accessible
      accessibilityRole="button"
      {...props}
      {...touchTarget}
      accessibilityLabel={accessibilityLabel}
      style={styles.button}
      onPressIn={() => {
        fadeTo(pressOpacity);
        scaleTo(animationScale);
      }}
      onPressOut={() => {
        fadeTo(1);
        scaleTo(1);
      }}
      onHoverIn={() => fadeTo(hoverOpacity)}
      onHoverOut={() => fadeTo(1)}
    >
      <Stack space={1} align="center">
        <View>
          <Animated.View pointerEvents="none" style={iconStyle}>
            <Icon style={{ color: iconColor }} />
          </Animated.View>
          {showBadge && <View style={styles.badge} />}
        </View>
        {!!label && (
          <Typography type="body.sm" align="center" color={labelColor}>
            {label}
          </Typography>
        )}
      </Stack>
    </Pressable>
  );
};
