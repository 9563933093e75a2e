import { Children } from 'react';

import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';

export interface TilesProps extends Omit<BoxProps, 'direction' | 'gap' | 'wrap'> {
  columns: number;
  /** Room between the cells across and down, in units of 4 px. */
  space?: number;
}

/** Cells of equal width, filled row by row. */
export const Tiles = ({ columns, space, children, ...props }: TilesProps) => {
  const tiles = Children.toArray(children);
  const rows = Array.from({ length: Math.ceil(tiles.length / columns) }, (_, row) =>
    // The empty cells of the last row keep the others at their width.
    Array.from({ length: columns }, (__, column) => tiles[row * columns + column]),
  );
  return (
    <Box {...props} gap={space}>
      {rows.map((cells, row) => (
        <Box key={row} direction="row" gap={space}>
          {cells.map((tile, column) => (
            <Box key={column} sizing="fluid">
              {tile}
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
};
