/*
 * Renders a small pill around text or other content.
 */
import { Box, type BoxProps } from '@qvo/design-system/layout/Box';

import { palette } from './palette';
import { TextOrContent } from './TextOrContent';

export interface BadgeLabelProps extends BoxProps {
  /** Every variant has the success look so far. */
  variant?: 'success' | 'warning';
}

/**
 * The caller's props are spread last, so a `style` passed in replaces the whole default, including
 * the background and the alignment.
 */
export const BadgeLabel = ({ variant: _variant, children, ...props }: BadgeLabelProps) => (
  <Box
    radius="full"
    paddingX={2}
    paddingY={0.5}
    style={{ alignSelf: 'flex-start', backgroundColor: palette.surface.success }}
    {...props}
  >
    <TextOrContent type="label.sm" color="text.success" selectable={false}>
      {children}
    </TextOrContent>
  </Box>
);
