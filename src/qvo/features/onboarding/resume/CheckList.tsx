import type { ReactNode } from 'react';

import { Stack } from '@qvo/design-system/layout/Stack';

/** The steps of something, one below the other, with a hair's breadth between them. */
export const CheckList = ({ children }: { children: ReactNode }) => (
  <Stack space={0.25} radius="mlg" style={{ overflow: 'hidden' }}>
    {children}
  </Stack>
);
