import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';

export interface RowsProps extends Omit<BoxProps, 'direction' | 'gap' | 'wrap'> {
  /** Room between the rows, in units of 4 px. */
  space?: number;
}

/** Cells one below the other, sharing the height of the container. */
export const Rows = ({ space, ...props }: RowsProps) => (
  <Box {...props} direction="column" gap={space} />
);

/** A cell of `Rows`; it takes the remaining height unless `sizing` says otherwise. */
export const Row = ({ sizing = 'fluid', ...props }: BoxProps) => <Box {...props} sizing={sizing} />;
