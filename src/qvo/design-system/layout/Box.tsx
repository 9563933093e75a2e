import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { DimensionValue } from 'react-native';

import { splitBoxProps } from '@qvo/design-system/layout/boxStyle';
import type { BoxStyleProps } from '@qvo/design-system/layout/boxStyle';
import { useBreakpoint } from '@qvo/design-system/theme/styleSheet';
import { breakpoints } from '@qvo/design-system/theme/theme';

type ViewProps = ComponentProps<typeof View>;

interface SingleWidthBoxProps extends BoxStyleProps, ViewProps {
  width?: DimensionValue;
}

export interface BoxProps extends BoxStyleProps, ViewProps {
  /** px or percent; a list holds one value for each breakpoint, narrowest first. */
  width?: DimensionValue | readonly DimensionValue[];
}

const SingleWidthBox = ({ width, style, ...props }: SingleWidthBoxProps) => {
  const { style: boxStyle, viewProps } = splitBoxProps(props);
  return <View {...viewProps} style={[boxStyle, width !== undefined && { width }, style]} />;
};

const ResponsiveBox = ({
  widths,
  ...props
}: SingleWidthBoxProps & { widths: readonly DimensionValue[] }) => {
  const index = Object.keys(breakpoints).indexOf(useBreakpoint());
  // A list that is too short keeps its last value for the wider windows.
  return <SingleWidthBox {...props} width={widths[index] ?? widths.at(-1)} />;
};

const isList = (width: BoxProps['width']): width is readonly DimensionValue[] =>
  Array.isArray(width);

/** A view with the layout, spacing and surface that its props name; `style` comes last. */
export const Box = ({ width, ...props }: BoxProps) =>
  isList(width) ? (
    <ResponsiveBox {...props} widths={width} />
  ) : (
    <SingleWidthBox {...props} width={width} />
  );
