/*
 * Draws an animated switch and ties it to a yes/no field of a react-hook-form form. The bound
 * component reads the field, passes its truth value down as `checked` and writes the opposite
 * value back on a press. The inner component keeps no on/off state: it turns `checked` into a
 * shared value between 0 and 1, from which the animated styles take both colors and the knob's
 * place. A press therefore moves nothing by itself; the knob slides once a new `checked` comes in.
 */
import { useEffect } from 'react';
import { useController } from 'react-hook-form';
import { Pressable, StyleSheet } from 'react-native';
import type { PressableProps } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';

const { kelvo } = getTheme().colors;

const SLIDE_MS = 200;

const ToggleDimensions = {
  Track: { width: 39, height: 24 },
  Knob: { radius: 18, padding: 3 },
} as const;

const { Track, Knob } = ToggleDimensions;
/**
 * Left edge of the knob when off and on: 3 and 39 - 18 - 3 = 18, so it travels 15.
 */
const KNOB_OFFSETS = [Knob.padding, Track.width - Knob.radius - Knob.padding];

/** Off and on. */
const COLORS = {
  enabled: {
    track: [kelvo.action.primaryDisabled, kelvo.icon.success],
    knob: [kelvo.icon.subdued, kelvo.text.onDark],
  },
  disabled: {
    track: [kelvo.action.primaryDisabled, kelvo.surface.disabled],
    knob: [kelvo.icon.disabled, kelvo.text.onDark],
  },
};

/**
 * `Knob.radius` is used as the full width and height, so the knob is 18 across and the centering
 * leaves 3 above and below it in the track of 24. With `left: 0` the translation alone sets the
 * horizontal place.
 */
const styles = createStyleSheet(({ radius }) => ({
  track: { ...Track, justifyContent: 'center' },
  fill: { borderRadius: radius.super },
  knob: {
    position: 'absolute',
    left: 0,
    width: Knob.radius,
    height: Knob.radius,
    borderRadius: Knob.radius,
  },
}));

interface UncontrolledToggleSwitchProps extends Omit<
  PressableProps,
  'children' | 'disabled' | 'onPress'
> {
  checked: boolean;
  onPress?: () => void;
  disabled?: boolean;
}

/** The switch of the partner's pages; the caller holds its state. */
export const UncontrolledToggleSwitch = ({
  checked,
  onPress,
  disabled = false,
  ...pressableProps
}: UncontrolledToggleSwitchProps) => {
  // Starting at the target keeps a switch that mounts as on from sliding there first.
  const progress = useSharedValue(checked ? 1 : 0);
  useEffect(() => {
    const target = checked ? 1 : 0;
    // A disabled switch jumps to its end position; an enabled one slides.
    progress.set(disabled ? target : withTiming(target, { duration: SLIDE_MS }));
  }, [checked, disabled, progress]);

  const { track, knob } = disabled ? COLORS.disabled : COLORS.enabled;
  const fillStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], track),
  }));
  const knobStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], knob),
    transform: [{ translateX: interpolate(progress.get(), [0, 1], KNOB_OFFSETS) }],
  }));

  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={checked}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={styles.track}
      {...pressableProps}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.fill, fillStyle]} />
      <Animated.View style={[styles.knob, knobStyle]} />
    </Pressable>
  );
};

interface ToggleSwitchProps extends Omit<UncontrolledToggleSwitchProps, 'checked' | 'onPress'> {
  name: string;
  onPress?: (value: boolean) => void;
}

/** The partner's switch, bound to a yes/no field of the enclosing form. */
export const ToggleSwitch = ({ name, disabled = false, onPress, ...props }: ToggleSwitchProps) => {
  const { field } = useController({ name });

  return (
    <UncontrolledToggleSwitch
      checked={Boolean(field.value)}
      disabled={disabled || Boolean(field.disabled)}
      onPress={() => {
        // Worked out once, so that the form and the callback get the same value; `field.value` in
        // this closure stays the old one after `onChange`. An unset field becomes true on the
        // first press.
        const value = !field.value;
        field.onChange(value);
        onPress?.(value);
      }}
      {...props}
    />
  );
};
