/*
 * Wraps a touchable in an animated view whose opacity follows one shared value. Press and hover
 * events start a timing on that value, and the caller's own press handlers run right after it. The
 * wrapper carries only the fade, while `style` and the children go to the touchable inside.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, TouchableOpacity } from 'react-native';
import type {
  GestureResponderEvent,
  PressableProps,
  StyleProp,
  TouchableOpacityProps,
  ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTouchTarget } from '@qvo/design-system/buttons/useTouchTarget';
import { useIsInFullScreenModal } from '@qvo/design-system/sheets/fullScreenModalContext';

const FADE_DURATION = 200;

export interface AnimatedPressableProps extends Omit<
  ComponentProps<typeof Pressable>,
  'children' | 'style'
> {
  /** Default 0.7. */
  pressOpacity?: number;
  /** Default 0.9. */
  hoverOpacity?: number;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A pressable that fades while it is pressed or hovered over. */
export const AnimatedPressable = ({
  pressOpacity = 0.7,
  hoverOpacity = 0.9,
  onPressIn,
  onPressOut,
  ref,
  ...props
}: AnimatedPressableProps) => {
  const isInFullScreenModal = useIsInFullScreenModal();
  const touchTarget = useTouchTarget(props);
  const opacity = useSharedValue(1);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const fadeTo = (target: number) => opacity.set(withTiming(target, { duration: FADE_DURATION }));

  const pressProps = {
    ...props,
    ...touchTarget,
    onPressIn: (event: GestureResponderEvent) => {
      fadeTo(pressOpacity);
      onPressIn?.(event);
    },
    onPressOut: (event: GestureResponderEvent) => {
      fadeTo(1);
      onPressOut?.(event);
    },
  };
  // A disabled control gets no hover handlers, so it does not react to a pointer as if it could be
  // pressed.
  const hoverProps: PressableProps = props.disabled
    ? {}
    : { onHoverIn: () => fadeTo(hoverOpacity), onHoverOut: () => fadeTo(1) };

  // With `box-none` the wrapper takes no touches itself, but its children do. An `activeOpacity`
  // of 1 turns off the built-in fade of `TouchableOpacity`, which would otherwise multiply with
  // the wrapper's.
  return (
    <Animated.View pointerEvents="box-none" style={fadeStyle}>
      {isInFullScreenModal ? (
        <TouchableOpacity {...(pressProps as TouchableOpacityProps)} ref={ref} activeOpacity={1} />
      ) : (
        <Pressable {...pressProps} {...hoverProps} ref={ref} />
      )}
    </Animated.View>
  );
};

export { AnimatedPressable as ButtonWrapper };
