/*
 * Shows three dots that fade in and out one after another, using the same animation with staggered
 * starts.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { Stack } from '@qvo/design-system/layout/Stack';

/**
 * The values are also the React keys, so they must differ.
 */
const DELAYS_MS = [0, 200, 400];

const fading = {
  animationName: { from: { opacity: 0.3 }, to: { opacity: 1 } },
  animationDuration: 600,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;

export const ThreeDotsLoader = ({ color, testID }: { color: string; testID?: string }) => (
  <Stack horizontal space={1} accessibilityRole="progressbar" testID={testID}>
    {DELAYS_MS.map((animationDelay) => (
      <Animated.View
        key={animationDelay}
        style={[styles.dot, { backgroundColor: color }, { ...fading, animationDelay }]}
      />
    ))}
  </Stack>
);

/**
 * The resting opacity equals the animation's start, so a dot still waiting for its delay doesn't
 * jump when it begins.
 */
const styles = StyleSheet.create({ dot: { width: 6, height: 6, borderRadius: 3, opacity: 0.3 } });
