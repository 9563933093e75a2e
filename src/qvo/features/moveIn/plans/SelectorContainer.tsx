/*
 * Draws the rounded frame around a selectable plan, with a thicker, stronger border when selected
 * and overflow hidden so that children are clipped at the corners.
 */
import type { ReactNode } from 'react';

import { Box } from '@qvo/design-system/layout/Box';

interface SelectorContainerProps {
  children?: ReactNode;
  isSelected?: boolean;
}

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
