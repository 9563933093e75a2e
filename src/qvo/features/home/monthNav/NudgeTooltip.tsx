/*
 * Wraps a target in a pulsing glow and shows a text bubble below it for a limited time.
 * useTooltipAnimation supplies the timing and the animated values; this code maps them to
 * positions, scales and opacities. The bubble is drawn in an overlay, outside the target's own
 * layout, so the target's place in the window has to be measured and kept in state. The rings and
 * the glow stay beside the target and fade to nothing when the animation ends.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, View } from 'react-native';

import { Box } from '@qvo/design-system/layout/Box';
import { Overlay } from '@qvo/design-system/sheets/Overlay';
import { RichText } from '@qvo/design-system/theme/RichText';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { getColor } from '@qvo/design-system/theme/themeOptions';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { useTooltipAnimation, type TooltipTiming } from './useTooltipAnimation';

const { stacks } = getTheme().spacing;

/**
 * Keys into the theme: Box takes the surface as its background, and the arrow resolves the same
 * key through getColor, so the two match.
 */
const variants = {
  light: { surface: 'tokens.surface.brand', text: 'tokens.text.action' },
  dark: { surface: 'tokens.surface.brand.dark', text: 'tokens.text.onDark' },
} as const;

/** The arrow stays under the target; the bubble moves by this share of its width. */
const bubbleShifts = { default: 0, left: 0.35, right: -0.35 };
/**
 * Each ring extends past the target by its reach and starts from its own scale. The inner one
 * grows from 0.9 to 0.9 * 1.2 = 1.08 while its opacity goes from 0 to 0.35.
 */
const rings = [
  { reach: 8, opacity: 0.15, scale: 1 },
  { reach: 4, opacity: 0.35, scale: 0.9 },
];
const PULSE_GROWTH = 1.2;
/**
 * The bubble starts 20 above its final place and slides down to it.
 */
const SLIDE = -20;
/** Room for the bubble on both sides of the target, so that the screen's edge never wraps its text. */
const LANE_WIDTH = 320;

const styles = createStyleSheet(({ colors, radius, spacing }) => ({
  ring: {
    position: 'absolute',
    borderRadius: radius.full,
    backgroundColor: colors.tokens['surface.brand'],
  },
  glow: {
    position: 'absolute',
    inset: 0,
    borderRadius: radius.full,
    boxShadow: `0 0 3px ${colors.tokens['base.interactive']}`,
  },
  lane: {
    position: 'absolute',
    width: LANE_WIDTH,
    alignItems: 'center',
    paddingTop: spacing.spacing_25,
  },
  arrow: {
    marginBottom: -1,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  bubble: { minWidth: 100 },
}));

/**
 * Timing is optional here; TimedTooltip fills in the defaults.
 */
interface Props extends Partial<TooltipTiming> {
  translationNamespace: string;
  translationKey: string;
  translationOptions?: Record<string, unknown>;
  arrowPosition?: keyof typeof bubbleShifts;
  variant?: keyof typeof variants;
  isVisible?: boolean;
  /** The target. */
  children: ReactNode;
  testID?: string;
}

/** Points at its target for a few seconds, after a delay. */
export function NudgeTooltip({ isVisible = true, ...props }: Props) {
  // The timed part mounts only while visible, so each switch to visible runs the delay from the
  // start. The switch also changes the element around the children, which remounts them.
  return isVisible ? <TimedTooltip {...props} /> : props.children;
}

function TimedTooltip({
  translationNamespace,
  translationKey,
  translationOptions,
  arrowPosition = 'default',
  variant = 'light',
  delay = 3_000,
  duration = 6_000,
  onHide,
  children,
  testID,
}: Props) {
  const { slide, opacity, pulse, isShown } = useTooltipAnimation({ delay, duration, onHide });
  // The overlay is above every screen, so the bubble must leave with its own.
  const isFocused = useIsFocused();
  const target = useRef<View>(null);
  const [anchor, setAnchor] = useState({ x: 0, y: 0 });
  const [bubbleWidth, setBubbleWidth] = useState(0);

  // Stores the middle of the target's bottom edge in window coordinates. A target at x 300 with
  // width 44 gives an anchor x of 322, and the lane's left edge is then 322 - 160 = 162.
  const measure = () =>
    target.current?.measureInWindow((x, y, width, height) =>
      setAnchor({ x: x + width / 2, y: y + height }),
    );
  // Measures again when the bubble appears, since the target can have moved in the window during
  // the delay, for example by scrolling, without a layout event of its own.
  useEffect(measure, [isShown]);

  // Maps a value that runs from 0 to 1 onto another range, so one animated value can drive several
  // styles.
  const between = (value: Animated.Value, from: number, to: number) =>
    value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const { surface, text } = variants[variant];

  // collapsable={false} keeps a native view on Android, which measureInWindow needs. The bubble's
  // shift depends on its own width: it is 0 until the first layout, and at a width of 200 with the
  // arrow on the right it is -0.35 * 200 = -70. The shift is a relative offset that leaves the
  // width alone, so it sets off no further layout change.
  return (
    <View ref={target} onLayout={measure} collapsable={false} testID={`${testID}-target`}>
      {rings.map((ring) => (
        <Animated.View
          key={ring.reach}
          pointerEvents="none"
          style={[
            styles.ring,
            {
              inset: -ring.reach,
              opacity: between(pulse, 0, ring.opacity),
              transform: [{ scale: between(pulse, ring.scale, ring.scale * PULSE_GROWTH) }],
            },
          ]}
        />
      ))}
      <Animated.View pointerEvents="none" style={[styles.glow, { opacity }]} />
      {children}
      {isShown && isFocused && (
        <Overlay>
          <Animated.View
            pointerEvents="none"
            style={[
              styles.lane,
              {
                top: anchor.y,
                left: anchor.x - LANE_WIDTH / 2,
                opacity,
                transform: [{ translateY: between(slide, SLIDE, 0) }],
              },
            ]}
          >
            <View style={[styles.arrow, { borderBottomColor: getColor(surface) }]} />
            <Box
              onLayout={({ nativeEvent }) => setBubbleWidth(nativeEvent.layout.width)}
              background={surface}
              radius="sm"
              paddingX={stacks.spacing_75}
              paddingY={stacks.spacing_50}
              style={[styles.bubble, { left: bubbleShifts[arrowPosition] * bubbleWidth }]}
              testID={`${testID}-tooltip`}
            >
              <RichText
                ns={translationNamespace}
                i18nKey={translationKey}
                values={translationOptions}
                type="body.md"
                color={text}
                align="center"
              />
            </Box>
          </Animated.View>
        </Overlay>
      )}
    </View>
  );
}
