/*
 * Builds a card on top of Surface by resolving a set of optional looks into one style. Card takes
 * out the props it styles itself, passes the others through to Surface, and puts an optional
 * header with a line beneath it before the children. The caller's style comes last, so it wins
 * over what the variants set.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Surface } from '@qvo/design-system/cards/Surface';
import type { SurfaceProps } from '@qvo/design-system/cards/Surface';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import type { Theme } from '@qvo/design-system/theme/theme';
import { getAllThemeOptions } from '@qvo/design-system/theme/themeOptions';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';

/**
 * The color and radius variants are generated from the theme, so new theme entries need no change
 * here. `card` has variants and is read through `resolve`, while `header` is a plain style read
 * directly.
 */
export const stylesheet = createStyleSheet(({ colors, radius, spacing }) => ({
  card: {
    base: { padding: spacing.spacing_100, borderRadius: radius.mlg },
    variants: {
      color: getAllThemeOptions({ obj: colors, property: 'backgroundColor' }),
      borderColor: getAllThemeOptions({ obj: colors, property: 'borderColor' }),
      borderRadius: getAllThemeOptions({ obj: radius, property: 'borderRadius' }),
      selected: { true: { borderWidth: 2 } },
      disabled: { true: { opacity: 0.5 } },
      withShadow: {
        true: {
          shadowColor: colors.tokens['base.onSurface'],
          shadowOffset: { width: 0, height: 10 },
          shadowOpacity: 0.1,
          shadowRadius: 30,
        },
      },
    },
  },
  header: {
    paddingBottom: spacing.spacing_100,
    marginBottom: spacing.spacing_100,
    borderBottomWidth: 1,
    borderBottomColor: colors.tokens['border.disabled'],
  },
}));

export interface CardProps extends SurfaceProps {
  color?: ColorPath;
  /** Shows only where there is a border: with `selected`, or by the caller's style. */
  borderColor?: ColorPath;
  borderRadius?: keyof Theme['radius'];
  selected?: boolean;
  /**
   * Only fades the card to half opacity; it does not block presses.
   */
  disabled?: boolean;
  withShadow?: boolean;
  header?: ReactNode;
}

export const Card = ({
  color,
  borderColor,
  borderRadius,
  selected,
  disabled,
  withShadow,
  header,
  style,
  children,
  ...surfaceProps
}: CardProps) => (
  <Surface
    {...surfaceProps}
    style={[
      stylesheet.resolve('card', {
        color,
        borderColor,
        borderRadius,
        selected,
        disabled,
        withShadow,
      }),
      style,
    ]}
  >
    {header ? <View style={stylesheet.header}>{header}</View> : null}
    {children}
  </Surface>
);
