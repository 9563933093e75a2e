/*
 * Shows a bitmap at a fixed 274 by 304, picked from three files by pixel ratio.
 */
import { useState } from 'react';
import { Image, PixelRatio, StyleSheet, type ImageRequireSource } from 'react-native';

/**
 * The paths are literals because Metro resolves `require` when bundling.
 */
function pictureFor(pixelRatio: number): ImageRequireSource {
  // The larger limit goes first, or 3 would already match `>= 2`.
  if (pixelRatio >= 3) return require('../images/hero-move-in-sample-breakdown_3x.png');
  if (pixelRatio >= 2) return require('../images/hero-move-in-sample-breakdown_2x.png');
  return require('../images/hero-move-in-sample-breakdown.png');
}

export default function HeroMoveInSampleBreakdownImage() {
  // Picked once on mounting; later renders keep it.
  const [source] = useState(() => pictureFor(PixelRatio.get()));
  return (
    <Image
      source={source}
      resizeMode="contain"
      style={styles.picture}
      testID="hero-move-in-sample-breakdown-image"
      accessibilityIgnoresInvertColors
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 274, height: 304 } });
