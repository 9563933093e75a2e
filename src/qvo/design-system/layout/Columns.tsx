import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';

export interface ColumnsProps extends Omit<BoxProps, 'direction' | 'gap' | 'wrap'> {
  /** Room between the columns, in units of 4 px. */
  space?: number;
}

/** Texts that are pushed to both ends must not touch when they grow with the phone's text size. */
const LEAST_SPACE_BETWEEN = 2;

/** Cells side by side on one line. */
export const Columns = ({
  alignX,
  space = alignX === 'between' ? LEAST_SPACE_BETWEEN : undefined,
  ...props
}: ColumnsProps) => <Box {...props} alignX={alignX} direction="row" gap={space} />;

/** A cell of `Columns`; it takes the remaining width unless `sizing` says otherwise. */
export const Column = ({ sizing = 'fluid', ...props }: BoxProps) => (
  <Box {...props} sizing={sizing} />
);
