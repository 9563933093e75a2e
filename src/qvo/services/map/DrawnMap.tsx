/*
 * Draws a fixed street pattern as SVG, with a pin at its center, and prints the given coordinates
 * over it. Only the printed text, the pin's color and the test IDs depend on the props: the
 * streets are the same for each place, and `span` is not used. The native map falls back to this
 * drawing when the manifest reports no map key.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { getTheme } from '@qvo/design-system/theme/theme';

import type { PlaceMap } from './contract';

const { colors, fontFamily, fontSize, radius, spacing } = getTheme();

const styles = StyleSheet.create({
  map: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  coordinates: {
    position: 'absolute',
    right: spacing.spacing_50,
    bottom: spacing.spacing_50,
    paddingHorizontal: spacing.spacing_50,
    borderRadius: radius.sm,
    backgroundColor: colors.tokens['surface.default'],
    color: colors.tokens['text.subdued'],
    fontFamily: fontFamily.abcDiatype.regular,
    fontSize: fontSize.label.sm,
  },
});

/**
 * The lines start and end at least 20 units outside the 400 by 316 view box, so that no stroke end
 * shows.
 */
const STREETS = 'M-20 250 L420 170 M-20 120 L420 60 M70 -20 L130 340 M270 -20 L310 340';
const LANES = 'M-20 190 L420 116 M170 -20 L220 340 M20 -20 L40 340 M360 -20 L390 340';
/**
 * The tip is at (200, 158), since 96 + 22 + 40 = 158, half of 316. The centered `slice` scaling
 * keeps it in the middle of the parent.
 */
const PIN = 'M200 96 a22 22 0 0 1 22 22 c0 16 -22 40 -22 40 s-22 -24 -22 -40 a22 22 0 0 1 22 -22 z';

/** A placeholder street map that prints the marked coordinates. */
export const DrawnMap: PlaceMap = ({ place, markerColor, testID }) => (
  <View testID={testID} style={styles.map}>
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 400 316"
      preserveAspectRatio="xMidYMid slice"
      style={StyleSheet.absoluteFill}
    >
      <Rect width={400} height={316} fill={colors.tokens['decorative.surface.5']} />
      <Path d="M134 62 L260 44 L276 136 L150 158 z" fill={colors.tokens['surface.success']} />
      <Path d={LANES} stroke={colors.tokens['surface.default']} strokeWidth={7} />
      <Path d={STREETS} stroke={colors.tokens['surface.default']} strokeWidth={16} />
      <Path testID={`${testID}-marker`} d={PIN} fill={markerColor} />
      <Circle cx={200} cy={118} r={8} fill={colors.tokens['surface.default']} />
    </Svg>
    <Text style={styles.coordinates}>
      {place.latitude.toFixed(4)}, {place.longitude.toFixed(4)}
    </Text>
  </View>
);
