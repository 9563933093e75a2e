/*
 * Draws a ring in SVG with a shorter arc over it, and turns both together by animating the view
 * around them. The circles are described in a 44-unit drawing that the view box scales to the
 * chosen side, so the stroke grows with the spinner.
 */
import Animated from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

import { getTheme } from '@qvo/design-system/theme/theme';

const { tokens } = getTheme().colors;

const sides = { xs: 24, sm: 44, md: 64 } as const;

/** The size of the drawing that the other lengths are relative to. */
const DRAWN_SIDE = 44;

const colors = {
  dark: { ring: tokens['icon.brand.subdued'], arc: tokens['surface.default'] },
  light: { ring: tokens['action.progress.inactive'], arc: tokens['icon.brand'] },
} as const;

/**
 * A full turn ends where it began and the speed is constant, so the repeats join without a jump.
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

export interface LoadingSpinnerProps {
  size: keyof typeof sides;
  /** `dark` is for filled buttons; any other value uses the light colors. */
  color?: keyof typeof colors;
  testID?: string;
}

export const LoadingSpinner = ({ size, color, testID }: LoadingSpinnerProps) => {
  const side = sides[size];
  const { ring, arc } = color === 'dark' ? colors.dark : colors.light;
  // The circumference is 2π × 17, about 107, so a dash of 21 and a gap of 85 leave one arc, a
  // fifth of the ring.
  const circle = { cx: DRAWN_SIDE / 2, cy: DRAWN_SIDE / 2, r: 17, strokeWidth: 5, fill: 'none' };
  return (
    <Animated.View testID={testID} style={[{ width: side, height: side }, turning]}>
      <Svg width={side} height={side} viewBox={`0 0 ${DRAWN_SIDE} ${DRAWN_SIDE}`}>
        <Circle {...circle} stroke={ring} />
        <Circle {...circle} stroke={arc} strokeDasharray="21 85" strokeLinecap="round" />
      </Svg>
    </Animated.View>
  );
};
