/*
 * Draws a fixed row of dots that is hidden from screen readers. The count does not depend on the
 * number it replaces, so it reveals nothing about its length.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Typography, type TypographyProps } from '@qvo/design-system/theme/Typography';

/**
 * Built once for the module. The list never changes, so an index is a stable key.
 */
const DOTS = Array.from({ length: 16 }, (_, index) => index);

interface Props extends Pick<TypographyProps, 'color' | 'weight'> {
  /** Applied to each dot's box. */
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a hidden card or account number. */
export default function PlaceholderDots({ style, color = 'tokens.text.disabled', weight }: Props) {
  return (
    <Columns aria-hidden testID="placeholder-dots">
      {DOTS.map((dot) => (
        <Box key={dot} alignY="bottom" style={style}>
          <Typography type="body.md" color={color} weight={weight}>
            •
          </Typography>
        </Box>
      ))}
    </Columns>
  );
}
