import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';

export interface ColumnsProps extends Omit<BoxProps, 'direction' | 'gap' | 'wrap'> {
  /** Room between the columns, in units of 4 px. */
  space?: number;
}

/** Cells side by side on one line. */
export const Columns = ({ space, ...props }: ColumnsProps) => (
  <Box {...props} direction="row" gap={space} />
);

/** A cell of `Columns`; it takes the remaining width unless `sizing` says otherwise. */
export const Column = ({ sizing = 'fluid', ...props }: BoxProps) => (
  <Box {...props} sizing={sizing} />
);
