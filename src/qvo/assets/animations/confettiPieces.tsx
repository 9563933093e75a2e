/*
 * Defines the confetti shapes and animates one piece of them. At mount a piece draws its random
 * settings once, then a single shared value runs from 0 to 1 and the animated style derives
 * position and rotation from it. Since the container's size enters only in that style, a resize
 * moves the path without restarting the fall.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';

import { colors } from '@qvo/design-system/theme/palette';

const paper = 'M2 4h12v8H2Z';
const disc = 'M8 3a5 5 0 1 0 0 10A5 5 0 0 0 8 3Z';
const sparkle = 'M8 0q1.3 6.7 8 8-6.7 1.3-8 8-1.3-6.7-8-8 6.7-1.3 8-8Z';
const star = 'm8 0 2.4 5.2 5.6.7-4.1 3.9 1 5.7L8 12.7l-4.9 2.8 1-5.7L0 5.9l5.6-.7Z';

/** What each piece looks like, on a square of 16 by 16. */
const pieces = {
  paperPurple: { shape: paper, color: colors.primary.brandPurple['02'] },
  paperLavender: { shape: paper, color: colors.primary.brandPurple['03'] },
  paperYellow: { shape: paper, color: colors.tertiary.yellow['03'] },
  discGreen: { shape: disc, color: colors.tertiary.green['02'] },
  discBlue: { shape: disc, color: colors.tertiary.blue['03'] },
  sparkleRaverezav: { shape: sparkle, color: colors.primary.brandPurple['03'] },
  sparkleWhite: { shape: sparkle, color: colors.primary.white },
  star: { shape: star, color: colors.tertiary.yellow['04'] },
};

export type ConfettiPieceType = keyof typeof pieces;

export const ALL_CONFETTI_PIECE_TYPES = Object.keys(pieces) as ConfettiPieceType[];

/**
 * Leaves out the two sparkles, which a caller has to ask for.
 */
export const DEFAULT_CONFETTI_PIECE_TYPES: ConfettiPieceType[] = [
  'paperPurple',
  'paperLavender',
  'paperYellow',
  'discGreen',
  'discBlue',
  'star',
];

export interface ConfettiAnimationConfiguration {
  /** Falls once and stops below the bottom edge, or loops. */
  behavior: 'collect' | 'continuous';
  /** In milliseconds. */
  delay: number;
  duration: number;
  /** Where it starts, as a share of the container's width, and how far it drifts from there. */
  start: number;
  drift: number;
  /** Total rotation in degrees. */
  turn: number;
  scale: number;
}

/**
 * Includes low but not high: between(-60, 60) with a random 0.75 gives 30.
 */
const between = (low: number, high: number) => low + Math.random() * (high - low);

export const createConfettiAnimationConfiguration = (): ConfettiAnimationConfiguration => ({
  behavior: 'collect',
  delay: between(0, 1500),
  duration: between(2500, 4500),
  start: Math.random(),
  drift: between(-60, 60),
  turn: between(-720, 720),
  scale: between(0.6, 1.1),
});

export interface ContainerOutOfBoundsOffsets {
  collectBehaviorHeightOffset: number;
  continuousBehaviorHeightOffset: number;
}

interface ConfettiPieceProps {
  type: ConfettiPieceType;
  containerWidth: number;
  containerHeight: number;
  containerOutOfBoundsOffsets: ContainerOutOfBoundsOffsets;
  animationConfigurationFactory: () => ConfettiAnimationConfiguration;
}

const size = 16;
/** A rotated piece extends past its square. */
const reach = size * 1.5;

export const ConfettiPiece = memo(function ConfettiPiece({
  type,
  containerWidth,
  containerHeight,
  containerOutOfBoundsOffsets,
  animationConfigurationFactory,
}: ConfettiPieceProps) {
  // Passed as an initializer, so the factory runs at mount and not on later renders, which would
  // make the piece jump.
  const [{ behavior, delay, duration, start, drift, turn, scale }] = useState(
    animationConfigurationFactory,
  );
  const progress = useSharedValue(0);
  const isContinuous = behavior === 'continuous';
  const { collectBehaviorHeightOffset, continuousBehaviorHeightOffset } =
    containerOutOfBoundsOffsets;
  // A container 600 high with the view's default offsets gives 620 for collect and 600 for
  // continuous.
  const floor =
    containerHeight + (isContinuous ? continuousBehaviorHeightOffset : collectBehaviorHeightOffset);

  useEffect(() => {
    // Whether the confetti shows under reduced motion is the view's decision, not each piece's.
    const reduceMotion = ReduceMotion.Never;
    const fall = withTiming(1, { duration, easing: Easing.linear, reduceMotion });
    // The delay wraps the repeat, so it passes only once, before the first fall. Each repeat
    // starts again from the top instead of running backwards.
    progress.value = withDelay(
      delay,
      isContinuous ? withRepeat(fall, -1, false, undefined, reduceMotion) : fall,
      reduceMotion,
    );
  }, [delay, duration, isContinuous, progress]);

  // With a floor of 620 the piece goes from -24 to 644 and is at 310 halfway. The sideways drift
  // is one full wave: starting at 150 with a drift of 40, it reaches 190 at a quarter, 110 at
  // three quarters and ends at 150. Moving comes before rotating, so the turn does not bend the
  // path.
  const style = useAnimatedStyle(() => ({
    transform: [
      { translateX: start * containerWidth + drift * Math.sin(progress.value * Math.PI * 2) },
      { translateY: -reach + progress.value * (floor + 2 * reach) },
      { rotate: `${turn * progress.value}deg` },
      { scale },
    ],
  }));

  const { shape, color } = pieces[type];
  return (
    <Animated.View style={[styles.piece, style]}>
      <Svg width={size} height={size} viewBox="0 0 16 16">
        <Path d={shape} fill={color} />
      </Svg>
    </Animated.View>
  );
});

/**
 * Shifted left by half its size, so that a start of 0 centers the piece on the container's left
 * edge.
 */
const styles = StyleSheet.create({
  piece: { position: 'absolute', left: -size / 2, top: 0 },
});
