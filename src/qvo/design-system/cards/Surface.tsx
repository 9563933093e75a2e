/*
 * Maps a few named looks to theme styles and draws a Box with them. The stylesheet holds one group
 * of variants each for colour, corners, shadow and clipping, and Surface resolves one choice from
 * each group. The caller's style comes after the resolved one in the array, so it wins where both
 * set the same property. Other Box props pass through untouched.
 */
import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

export const stylesheet = createStyleSheet(({ colors: { tokens }, radius }) => ({
  surface: {
    variants: {
      variant: {
        base: { backgroundColor: tokens['surface.default'] },
        subdued: { backgroundColor: tokens['surface.subdued'] },
        outlined: {
          backgroundColor: tokens['surface.default'],
          borderWidth: 1,
          borderColor: tokens['border.subdued'],
        },
        disabled: { backgroundColor: tokens['surface.disabled'] },
        brand: { backgroundColor: tokens['surface.brand'] },
        'brand-dark': { backgroundColor: tokens['surface.brand.dark'] },
        critical: { backgroundColor: tokens['surface.critical'] },
        success: { backgroundColor: tokens['surface.success'] },
        warning: { backgroundColor: tokens['surface.warning'] },
        highlight: { backgroundColor: tokens['surface.highlight'] },
      },
      radius: {
        none: { borderRadius: radius.none },
        sm: { borderRadius: radius.sm },
        md: { borderRadius: radius.md },
        lg: { borderRadius: radius.lg },
        xl: { borderRadius: radius.xl },
        xxl: { borderRadius: radius.xxl },
        xxxl: { borderRadius: radius.xxxl },
        full: { borderRadius: radius.full },
      },
      elevation: {
        none: {},
        raised: {
          shadowColor: tokens['base.onSurface'],
          shadowOffset: { width: 0, height: 2 },
          shadowOpacity: 0.05,
          shadowRadius: 8,
          elevation: 2,
        },
      },
      clipped: { true: { overflow: 'hidden' } },
    },
  },
}));

/**
 * Takes the options of the `surface` style from the second parameter of `resolve`, so a variant
 * added to the stylesheet becomes a valid prop without a second list to maintain.
 */
type SurfaceLook = NonNullable<Parameters<typeof stylesheet.resolve<'surface'>>[1]>;

/**
 * Box's own `radius` is left out because here the name selects a variant of the stylesheet.
 */
export interface SurfaceProps extends Omit<BoxProps, 'radius'> {
  variant?: SurfaceLook['variant'];
  radius?: SurfaceLook['radius'];
  /**
   * `none` adds no style at all; `raised` sets the iOS shadow properties and Android's `elevation`
   * together.
   */
  elevation?: SurfaceLook['elevation'];
  /** Cuts the content off at the rounded edge. */
  clipped?: boolean;
}

/** The box beneath every card. */
export const Surface = ({
  variant = 'base',
  radius = 'md',
  elevation = 'none',
  clipped = false,
  style,
  testID = 'surface',
  ...boxProps
}: SurfaceProps) => (
  <Box
    {...boxProps}
    testID={testID}
    style={[stylesheet.resolve('surface', { variant, radius, elevation, clipped }), style]}
  />
);
