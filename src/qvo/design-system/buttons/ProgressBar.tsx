/*
 * Shows a fraction as a filled track and reports it as a whole percentage to assistive technology.
 * The fraction is clamped during render, then an effect eases a shared value towards it, and the
 * fill's width follows that value. The reported percentage does not wait for the animation.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import type { ColorValue } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';

const { tokens } = getTheme().colors;

/**
 * Taken from the width on both sides: the default 80 leaves a track of 72. It adds to the height,
 * so a track of 8 takes up 16.
 */
const FRAME_PADDING = 4;

const timing = { duration: 300, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

export interface ProgressBarProps {
  /** The filled fraction. */
  progress: number;
  /** px or percent, the 4 px on each side included. Default 80. */
  width?: number | `${number}%`;
  /** px. Default 8. */
  height?: number;
  showColorChangeWhenComplete?: boolean;
  /**
   * Wins over the default color and the completion color alike.
   */
  color?: ColorValue;
  testID?: string;
}

const styles = createStyleSheet(({ colors, radius }) => ({
  frame: { padding: FRAME_PADDING },
  track: {
    overflow: 'hidden',
    borderRadius: radius.full,
    backgroundColor: colors.tokens['surface.brand.subdued'],
  },
  fill: { width: '100%', borderRadius: 64 },
  empty: { width: 0, height: 0, opacity: 0 },
}));

export const ProgressBar = ({
  progress,
  width = 80,
  height = 8,
  showColorChangeWhenComplete = false,
  color,
  testID,
}: ProgressBarProps) => {
  // Keeps the width and the reported value within 0 to 100 percent: 1.5 becomes 1 and -0.2 becomes
  // 0.
  const shown = Math.min(Math.max(progress, 0), 1);
  // Starts empty, so a newly mounted bar grows to its first value.
  const fraction = useSharedValue(0);
  useEffect(() => {
    fraction.set(withTiming(shown, timing));
  }, [fraction, shown]);
  const fillWidth = useAnimatedStyle(() => ({ width: `${fraction.get() * 100}%` }));

  // Compares the unclamped fraction, so 1.5 counts as complete too.
  const isComplete = showColorChangeWhenComplete && progress >= 1;
  const defaultColor = tokens[isComplete ? 'surface.success.dark' : 'action.onLight'];
  const indicatorProps = {
    testID: testID && `${testID}-indicator`,
    accessibilityRole: 'progressbar',
    accessibilityValue: { min: 0, max: 100, now: Math.round(shown * 100) },
  } as const;

  return (
    <View testID={testID} style={[styles.frame, { width }]}>
      <View testID={testID && `${testID}-track`} style={[styles.track, { height }]}>
        {progress === 0 ? (
          <View {...indicatorProps} style={styles.empty} />
        ) : (
          <Animated.View style={[{ height }, fillWidth]}>
            <View
              {...indicatorProps}
              style={[styles.fill, { height, backgroundColor: color ?? defaultColor }]}
            />
          </Animated.View>
        )}
      </View>
    </View>
  );
};
