/*
 * Draws a ring with a colored arc and turns the whole drawing without end. The rotation is a
 * Reanimated CSS-style animation on the outer view, so no state or timer is needed here.
 */
import Animated from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

import { palette } from './palette';

const SIDES = { xs: 24, sm: 56 } as const;

/** Defined at the larger size; the view box scales it down. */
const RING = { cx: 28, cy: 28, r: 24, strokeWidth: 8, fill: 'none' };

/**
 * Linear timing keeps the speed even where one turn ends and the next begins.
 */
const turning = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: 1300,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

interface Props {
  size?: keyof typeof SIDES;
  testID?: string;
}

export function LoadingSpinner({ size = 'sm', testID }: Props) {
  // The arc is one dash of 21 on a circumference of about 151 (2π × 24). Dash and gap add up to
  // 156, more than the full circle, so no second dash begins.
  const side = SIDES[size];
  return (
    <Animated.View testID={testID} style={[{ width: side, height: side }, turning]}>
      <Svg width={side} height={side} viewBox={`0 0 ${SIDES.sm} ${SIDES.sm}`}>
        <Circle {...RING} stroke={palette.action.progressInactive} />
        <Circle
          {...RING}
          stroke={palette.action.primary}
          strokeDasharray="21 135"
          strokeLinecap="round"
        />
      </Svg>
    </Animated.View>
  );
}
