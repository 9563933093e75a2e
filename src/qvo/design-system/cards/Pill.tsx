/*
 * Draws a small rounded label with an optional icon before it and an optional border. Colors come
 * in two forms: the label takes a color path, while background, border and icon take color values.
 */
import type { ReactNode } from 'react';

import type { Drawing } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';

const {
  colors: { tokens },
  fontSize,
  spacing: { stacks },
} = getTheme();

interface PillProps {
  label?: ReactNode;
  Icon?: Drawing;
  backgroundColor?: string;
  /**
   * Also turns the border on: without it no width is set, so no border is drawn.
   */
  borderColor?: string;
  /** The label's color. */
  color?: ColorPath;
  /**
   * Not derived from `color`, so changing the label's color leaves the icon as it is.
   */
  iconColor?: string;
  testID?: string;
}

/** A small rounded label at the end of its container. */
export const Pill = ({
  label,
  Icon,
  backgroundColor = tokens['surface.brand.dark'],
  borderColor,
  color = 'tokens.text.onDark',
  iconColor,
  testID,
}: PillProps) => (
  <Box alignX="right" testID={testID}>
    <Box
      direction="row"
      alignY="center"
      gap={stacks.spacing_25}
      paddingX={stacks.spacing_50}
      paddingY={stacks.spacing_25}
      radius="md"
      style={[{ backgroundColor }, borderColor ? { borderColor, borderWidth: 1 } : undefined]}
      testID={testID && `${testID}-pill`}
    >
      {Icon ? <Icon width={fontSize.sm} height={fontSize.sm} color={iconColor} /> : null}
      <Typography type="body.sm" color={color}>
        {label}
      </Typography>
    </Box>
  </Box>
);
