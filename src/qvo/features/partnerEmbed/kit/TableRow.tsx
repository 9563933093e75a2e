/*
 * Lays out a row whose left cell takes the free width while the right cell keeps the width of its
 * content.
 */
import type { ReactNode } from 'react';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';

export interface TableRowProps {
  left: ReactNode;
  right: ReactNode;
  /**
   * Also the prefix for the cells, giving "table-row-left" by default.
   */
  testID?: string;
}

export const TableRow = ({ left, right, testID = 'table-row' }: TableRowProps) => (
  <Stack horizontal space={3} align="center" testID={testID}>
    <Box sizing="fluid" testID={`${testID}-left`}>
      {left}
    </Box>
    <Box sizing="content" testID={`${testID}-right`}>
      {right}
    </Box>
  </Stack>
);
