import type { DimensionValue, FlexStyle, ViewStyle } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';
import type { Theme } from '@qvo/design-system/theme/theme';
import { getColor } from '@qvo/design-system/theme/themeOptions';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';

const { radius: radii, stacks } = getTheme();

export type AlignX = 'left' | 'center' | 'right' | 'between' | 'around';
export type AlignY = 'top' | 'center' | 'bottom' | 'between';

/**
 * The room that a cell takes in its parent's direction: what is left (shared evenly), as much as
 * its content, or a part of the whole such as "1/2".
 */
export type Sizing = 'fluid' | 'content' | `${number}/${number}`;

type Sides<Name extends 'padding' | 'margin'> = Partial<
  Record<Name | `${Name}${'X' | 'Y' | 'Top' | 'Right' | 'Bottom' | 'Left'}`, number>
>;

/** Gap, padding and margin count in units of 4 px; the theme's `spacing.stacks` holds the tokens. */
export interface BoxStyleProps extends Sides<'padding'>, Sides<'margin'> {
  /** Default `column`. */
  direction?: 'column' | 'row';
  wrap?: boolean;
  /** Without it children fill the width of a column. */
  alignX?: AlignX;
  /** Without it children fill the height of a row. */
  alignY?: AlignY;
  sizing?: Sizing;
  gap?: number;
  /** px or percent. */
  height?: DimensionValue;
  background?: ColorPath | 'transparent';
  radius?: keyof Theme['radius'];
  /** Border color; the border is 1 px wide unless `borderWidth` is set. */
  border?: ColorPath;
  borderWidth?: number;
}

const alignments = {
  left: 'flex-start',
  top: 'flex-start',
  center: 'center',
  right: 'flex-end',
  bottom: 'flex-end',
  between: 'space-between',
  around: 'space-around',
} as const;

const alignmentStyle = (
  direction: 'column' | 'row',
  alignX: AlignX | undefined,
  alignY: AlignY | undefined,
): FlexStyle => {
  const main = direction === 'row' ? alignX : alignY;
  const cross = direction === 'row' ? alignY : alignX;
  return {
    ...(main && { justifyContent: alignments[main] }),
    // Free room cannot be shared out across the direction: such a value leaves the default.
    ...(cross && cross !== 'between' && cross !== 'around' && { alignItems: alignments[cross] }),
  };
};

const sizingStyle = (sizing: Sizing): FlexStyle => {
  if (sizing === 'fluid') return { flex: 1 };
  if (sizing === 'content') return { flexGrow: 0, flexShrink: 0 };
  const [part = 1, whole = 1] = sizing.split('/').map(Number);
  // Shrinks by its share of the gaps beside it.
  return { flexBasis: `${(100 * part) / whole}%`, flexGrow: 0, flexShrink: 1 };
};

const spacingStyles = {
  gap: 'gap',
  padding: 'padding',
  paddingX: 'paddingHorizontal',
  paddingY: 'paddingVertical',
  paddingTop: 'paddingTop',
  paddingRight: 'paddingRight',
  paddingBottom: 'paddingBottom',
  paddingLeft: 'paddingLeft',
  margin: 'margin',
  marginX: 'marginHorizontal',
  marginY: 'marginVertical',
  marginTop: 'marginTop',
  marginRight: 'marginRight',
  marginBottom: 'marginBottom',
  marginLeft: 'marginLeft',
} as const;

type SpacingProp = keyof typeof spacingStyles;

/** Splits the layout props from the underlying view's props. */
export const splitBoxProps = <Props extends BoxStyleProps>({
  direction = 'column',
  wrap,
  alignX,
  alignY,
  sizing,
  height,
  background,
  radius,
  border,
  borderWidth = 1,
  ...props
}: Props) => {
  const style: ViewStyle = {
    flexDirection: direction,
    ...(wrap && { flexWrap: 'wrap' }),
    ...alignmentStyle(direction, alignX, alignY),
    ...(sizing && sizingStyle(sizing)),
    ...(height !== undefined && { height }),
    ...(background && {
      backgroundColor: background === 'transparent' ? background : getColor(background),
    }),
    ...(radius && { borderRadius: radii[radius] }),
    ...(border && { borderColor: getColor(border), borderWidth }),
  };

  const viewProps: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    if (!(name in spacingStyles)) viewProps[name] = value;
    else if (typeof value === 'number') {
      style[spacingStyles[name as SpacingProp]] = value * stacks.spacing;
    }
  }
  return { style, viewProps: viewProps as Omit<Props, keyof BoxStyleProps> };
};
