/*
 * Rains a given number of random confetti pieces over its container. The types are dealt once, and
 * the pieces mount only after the first layout event, because their paths depend on the
 * container's size. A later resize passes new sizes to the same pieces without dealing again.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { getLogger } from '@qvo/utils/logger';

import {
  ConfettiPiece,
  createConfettiAnimationConfiguration,
  DEFAULT_CONFETTI_PIECE_TYPES,
  type ConfettiAnimationConfiguration,
  type ConfettiPieceType,
  type ContainerOutOfBoundsOffsets,
} from './confettiPieces';

export { ALL_CONFETTI_PIECE_TYPES, DEFAULT_CONFETTI_PIECE_TYPES } from './confettiPieces';

const logger = getLogger('ConfettiView');

/**
 * The animation factory is read by each piece when it mounts, so changing it later affects only
 * new pieces.
 */
interface ConfettiViewProps {
  count?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Keep the list in a constant: a new array picks new pieces. */
  pieceTypes?: readonly ConfettiPieceType[];
  containerOutOfBoundsOffsets?: ContainerOutOfBoundsOffsets;
  animationConfigurationFactory?: () => ConfettiAnimationConfiguration;
  respectAccessibilityInfoIsReduceMotionEnabled?: boolean;
}

/**
 * A constant rather than an inline default, so the memoized pieces see the same object on every
 * render.
 */
const defaultOffsets = { collectBehaviorHeightOffset: 20, continuousBehaviorHeightOffset: 0 };

/**
 * Math.random stays below 1, so the index stays in range: with three types, 0.99 gives floor(2.97)
 * = 2.
 */
const dealPieces = (count: number, types: readonly ConfettiPieceType[]) =>
  Array.from(
    { length: count },
    () => types[Math.floor(Math.random() * types.length)] as ConfettiPieceType,
  );

export function ConfettiView({
  count = 100,
  containerStyle,
  pieceTypes = DEFAULT_CONFETTI_PIECE_TYPES,
  containerOutOfBoundsOffsets = defaultOffsets,
  animationConfigurationFactory = createConfettiAnimationConfiguration,
  respectAccessibilityInfoIsReduceMotionEnabled = true,
}: ConfettiViewProps) {
  // Runs before the reduced-motion check, so bad props fail on every device.
  if (count <= 0 || pieceTypes.length === 0) {
    throw new Error('Invalid props passed to ConfettiView');
  }

  const isReducedMotion = useReducedMotion();
  const [container, setContainer] = useState<{ width: number; height: number }>();
  const pieces = useMemo(() => dealPieces(count, pieceTypes), [count, pieceTypes]);

  // Must stay below the hooks, which React needs to be called in the same order on every render.
  if (respectAccessibilityInfoIsReduceMotionEnabled && isReducedMotion) {
    logger.info(
      'Accessibility Settings indicate that the user has reduced motion enabled; skipping rendering of the Confetti View',
    );
    return null;
  }

  return (
    <View
      testID="confetti-view-container"
      style={[containerStyle, styles.container]}
      pointerEvents="none"
      accessible={false}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      aria-hidden
      onLayout={({ nativeEvent: { layout } }) =>
        setContainer({ width: layout.width, height: layout.height })
      }
    >
      {container &&
        pieces.map((type, index) => (
          <ConfettiPiece
            key={index}
            type={type}
            containerWidth={container.width}
            containerHeight={container.height}
            containerOutOfBoundsOffsets={containerOutOfBoundsOffsets}
            animationConfigurationFactory={animationConfigurationFactory}
          />
        ))}
    </View>
  );
}

/**
 * Clips the pieces while they wait above the top edge and after they pass the bottom. It comes
 * after containerStyle, so a caller cannot turn it off.
 */
const styles = StyleSheet.create({ container: { overflow: 'hidden' } });
