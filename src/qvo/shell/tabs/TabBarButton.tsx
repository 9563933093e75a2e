import type { BottomTabBarButtonProps } from 'expo-router/js-tabs';
import { Pressable } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const timing = { duration: 100 };
const PRESSED_SCALE = 0.9;

/** A tab that shrinks while it is pressed. */
export function TabBarButton({
  children,
  onPressIn,
  onPressOut,
  ref: _ref,
  // With it the browser would follow the link and reload the app.
  href: _href,
  ...props
}: BottomTabBarButtonProps) {
  const scale = useSharedValue(1);
  const contentStyle = useAnimatedStyle(() => ({
    alignItems: 'center',
    transform: [{ scale: scale.get() }],
  }));

  return (
    <Pressable
      {...props}
      onPressIn={(event) => {
        scale.set(withTiming(PRESSED_SCALE, timing));
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        scale.set(withTiming(1, timing));
        onPressOut?.(event);
      }}
    >
      <Animated.View style={contentStyle}>{children}</Animated.View>
    </Pressable>
  );
}
