import type { DimensionValue } from 'react-native';

import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';

export interface FloatBoxProps extends BoxProps {
  /** Distances to the parent's edges, in px or percent. */
  top?: DimensionValue;
  right?: DimensionValue;
  bottom?: DimensionValue;
  left?: DimensionValue;
  /** From the parent's left edge to its right one. */
  fullWidth?: boolean;
}

/** Absolutely positioned over the layout. */
export const FloatBox = ({
  top,
  right,
  bottom,
  left,
  fullWidth = false,
  style,
  ...props
}: FloatBoxProps) => (
  <Box
    {...props}
    style={[
      { position: 'absolute', top, right, bottom, left },
      fullWidth && { left: 0, right: 0 },
      style,
    ]}
  />
);
