/*
 * Draws a switch as a track with a sliding knob and tells the caller when it is pressed, without
 * changing state itself. A press only calls onPress; the picture moves once the caller passes a
 * new checked. That change animates one shared value between 0 and 1, from which both the track's
 * colors and the knob's position are computed, so they cannot drift apart.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { PressableProps } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useTouchTarget } from '@qvo/design-system/buttons/useTouchTarget';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';

const { tokens } = getTheme().colors;

const SLIDE_MS = 200;
/**
 * Index 0 is the off end and index 1 the on end, here and in the two pairs below, matching the [0,
 * 1] input range of the interpolations.
 */
const TRACK_COLORS = [tokens['surface.subdued'], tokens['surface.brand.dark']];
/** Without an edge the track is lost while it is off, on a page of the same color. */
const EDGE_COLORS = [tokens['border.default'], tokens['surface.brand.dark']];
/**
 * Horizontal shifts from the track's left edge: halfway through the slide, at progress 0.5, the
 * knob is at 10.5.
 */
const KNOB_OFFSETS = [3, 18];

const styles = createStyleSheet(({ radius, spacing }) => ({
  track: {
    width: 39,
    height: spacing.spacing_150,
    paddingHorizontal: 3,
    justifyContent: 'center',
    borderRadius: spacing.spacing_100,
  },
  fill: { borderRadius: radius.xxl, borderWidth: 1 },
  knob: {
    position: 'absolute',
    left: 0,
    width: spacing.spacing_112_5,
    height: spacing.spacing_112_5,
    borderRadius: radius.xl,
    backgroundColor: tokens['surface.default'],
    shadowColor: tokens['base.onSurface'],
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.15,
    shadowRadius: radius.sm,
    elevation: 1,
  },
  disabled: { opacity: 0.5 },
}));

interface ToggleSwitchProps extends Omit<PressableProps, 'children' | 'disabled' | 'onPress'> {
  checked: boolean;
  onPress?: () => void;
  disabled?: boolean;
}

/** An on/off switch whose state the caller holds. */
export const ToggleSwitch = ({
  checked,
  onPress,
  disabled = false,
  accessibilityLabel,
  accessibilityHint,
  testID,
  ...pressableProps
}: ToggleSwitchProps) => {
  const touchTarget = useTouchTarget(pressableProps);
  // Starting at the current state keeps a switch that mounts checked from sliding on its first
  // render, as the effect then animates to the value already held.
  const progress = useSharedValue(checked ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(checked ? 1 : 0, { duration: SLIDE_MS }));
  }, [checked, progress]);

  const fillStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], TRACK_COLORS),
    borderColor: interpolateColor(progress.get(), [0, 1], EDGE_COLORS),
  }));
  const knobStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], KNOB_OFFSETS) }],
  }));

  // The guard is needed although the Pressable is disabled too, because the outer View's
  // accessibility action calls this directly.
  const press = () => {
    if (!disabled) onPress?.();
  };

  // The outer View is the single element a screen reader sees, so it carries the label, the state
  // and the activate action, while the inner Pressable handles touches.
  return (
    <View
      accessible
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      aria-checked={checked}
      aria-disabled={disabled}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={press}
      style={disabled ? styles.disabled : undefined}
    >
      <Pressable
        accessible={false}
        accessibilityRole="switch"
        aria-checked={checked}
        disabled={disabled}
        onPress={press}
        style={styles.track}
        testID={testID}
        {...pressableProps}
        {...touchTarget}
      >
        <Animated.View style={[StyleSheet.absoluteFill, styles.fill, fillStyle]} />
        <Animated.View style={[styles.knob, knobStyle]} />
      </Pressable>
    </View>
  );
};
