import { Children, Fragment, isValidElement } from 'react';
import type { ReactElement } from 'react';

import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';

export interface StackProps extends Omit<BoxProps, 'direction' | 'gap' | 'wrap'> {
  horizontal?: boolean;
  /** Room between the children, in units of 4 px. */
  space?: number;
  /** Alignment across the stack's direction; without it children fill that room. */
  align?: 'left' | 'center' | 'right' | 'top' | 'bottom';
  /** Rendered between children. */
  divider?: ReactElement;
}

const alignments = {
  left: { alignX: 'left', alignY: 'top' },
  top: { alignX: 'left', alignY: 'top' },
  center: { alignX: 'center', alignY: 'center' },
  right: { alignX: 'right', alignY: 'bottom' },
  bottom: { alignX: 'right', alignY: 'bottom' },
} as const;

/** Children one below the other, or side by side. */
export const Stack = ({
  horizontal = false,
  space,
  align,
  divider,
  children,
  ...props
}: StackProps) => {
  const cross = align && alignments[align];
  return (
    <Box
      {...(cross && (horizontal ? { alignY: cross.alignY } : { alignX: cross.alignX }))}
      {...props}
      direction={horizontal ? 'row' : 'column'}
      gap={space}
    >
      {divider
        ? Children.toArray(children).map((child, index) => (
            <Fragment key={isValidElement(child) ? child.key : index}>
              {index > 0 && divider}
              {child}
            </Fragment>
          ))
        : children}
    </Box>
  );
};
