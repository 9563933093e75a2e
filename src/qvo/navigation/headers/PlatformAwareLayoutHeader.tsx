import type { ReactNode } from 'react';

import { Box } from '@qvo/design-system/layout/Box';

/** Holds a header title of several lines; the header's own alignment places it. */
export const PlatformAwareLayoutHeader = ({ children }: { children: ReactNode }) => (
  <Box alignX="center" alignY="center">
    {children}
  </Box>
);
