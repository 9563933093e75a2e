/*
 * Draws a 28-day calendar sheet on which two days are covered in turn by a dollar marker, forever.
 * The grid is static; only the markers move, through one shared CSS-style animation that differs
 * by its delay.
 */
import Animated from 'react-native-reanimated';

import { Box } from '@qvo/design-system/layout/Box';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * Four rows of seven: week 2 and day 4 give 2 * 7 + 4 = 18.
 */
const WEEKS = [0, 1, 2, 3].map((week) => [1, 2, 3, 4, 5, 6, 7].map((day) => week * 7 + day));

/** The two payment days, and when each lights up. */
const DELAYS_MS: Partial<Record<number, number>> = { 3: 0, 18: 900 };

/**
 * Of each 4000 ms, a marker grows in until 600, stays until 2800, fades by 3400 and shrinks
 * unseen. With its delay of 900, day 18 is full from 1500, so both show together until 2800.
 * Filling backwards keeps it hidden during the delay.
 */
const lightingUp = {
  animationName: {
    '0%': { opacity: 0, transform: [{ scale: 0.4 }] },
    '15%': { opacity: 1, transform: [{ scale: 1 }] },
    '70%': { opacity: 1, transform: [{ scale: 1 }] },
    '85%': { opacity: 0, transform: [{ scale: 1 }] },
    '100%': { opacity: 0, transform: [{ scale: 0.4 }] },
  },
  animationDuration: 4_000,
  animationIterationCount: 'infinite',
  animationFillMode: 'backwards',
} as const;

/** A month in which the two payments of a bill appear one after the other. */
export default function CalendarOnboardingAnimation({ testID }: { testID?: string }) {
  return (
    <Box height={314} padding={6} radius="xl" background="tokens.background.brand" aria-hidden testID={testID}>
      <Box sizing="fluid" radius="lg" background="tokens.surface.default" style={styles.sheet}>
        <Box height={40} background="tokens.surface.brand.darkest" />
        {WEEKS.map((days) => (
          <Box key={days[0]} sizing="fluid" direction="row" paddingX={2}>
            {days.map((day) => (
              <Day key={day} day={day} />
            ))}
          </Box>
        ))}
      </Box>
    </Box>
  );
}

function Day({ day }: { day: number }) {
  // Compared with undefined below, since the delay of day 3 is 0 and a plain truth test would
  // leave it out.
  const animationDelay = DELAYS_MS[day];
  return (
    <Box sizing="fluid" alignX="center" alignY="center">
      <Typography type="body.sm" color="tokens.text.subdued" allowFontScaling={false}>
        {day}
      </Typography>
      {animationDelay !== undefined && (
        <Animated.View style={[styles.payment, { ...lightingUp, animationDelay }]}>
          <Typography type="body.bold" color="tokens.text.onDark" allowFontScaling={false}>
            $
          </Typography>
        </Animated.View>
      )}
    </Box>
  );
}

/**
 * Absolute positioning lays the marker over the number without shifting it.
 */
const styles = createStyleSheet(({ colors, radius }) => ({
  sheet: { overflow: 'hidden' },
  payment: {
    position: 'absolute',
    width: 36,
    height: 36,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.tokens['surface.brand.dark'],
  },
}));
