/*
 * Wraps an address in a surface, or returns the children bare when flat. The variant is not handed
 * on to the children, so a caller has to give the address the same one.
 */
import type { ReactNode } from 'react';

import { Surface } from '@qvo/design-system/cards/Surface';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

interface BillConnectSelectedAddressContainerProps {
  variant?: 'elevated' | 'subdued' | 'flat';
  children?: ReactNode;
}

/** The surface around a chosen address. */
export const BillConnectSelectedAddressContainer = ({
  variant = 'elevated',
  children,
}: BillConnectSelectedAddressContainerProps) =>
  variant === 'flat' ? (
    children
  ) : (
    <Surface
      variant={variant === 'subdued' ? 'subdued' : 'base'}
      radius="xxxl"
      padding={stacks.spacing_50}
    >
      {children}
    </Surface>
  );
