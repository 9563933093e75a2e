import type { ReactNode } from 'react';

import { Box } from '@qvo/design-system/layout/Box';

interface SelectorContainerProps {
  children?: ReactNode;
  isSelected?: boolean;
}

/** The frame of a plan that can be picked. */
export const SelectorContainer = ({ children, isSelected = false }: SelectorContainerProps) => (
  <Box
    background="tokens.surface.default"
    border={isSelected ? 'tokens.border.pressed' : 'tokens.border.subdued'}
    borderWidth={isSelected ? 2 : 1}
    radius="md"
    style={{ overflow: 'hidden' }}
  >
    {children}
  </Box>
);
