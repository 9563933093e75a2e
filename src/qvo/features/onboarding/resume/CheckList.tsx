/*
 * Stacks the rows with a thin gap and clips them to its own rounded corners.
 */
import type { ReactNode } from 'react';

import { Stack } from '@qvo/design-system/layout/Stack';

export const CheckList = ({ children }: { children: ReactNode }) => (
  <Stack space={0.25} radius="lg" style={{ overflow: 'hidden' }}>
    {children}
  </Stack>
);
