import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';

export interface InlineProps extends Omit<BoxProps, 'direction' | 'gap'> {
  /** Room between the children, and between the lines, in units of 4 px. */
  space?: number;
}

/** Children side by side, on as many lines as they need; `wrap={false}` keeps them on one. */
export const Inline = ({ space, wrap = true, ...props }: InlineProps) => (
  <Box {...props} direction="row" wrap={wrap} gap={space} />
);
