import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { G, Svg, type SvgProps } from 'react-native-svg';

export interface DrawingProps extends Omit<SvgProps, 'style'> {
  /** A `color` inside it sets the drawing's color, as the `color` prop does. */
  style?: StyleProp<ViewStyle & { color?: ColorValue }>;
}

export type Drawing = (props: DrawingProps) => ReactElement;

interface Artwork {
  width: number;
  height: number;
  viewBox: string;
}

interface Glyph extends Artwork {
  /** The default color. */
  color: string;
}

/** A glyph drawn in strokes: it follows `color` and `stroke`. */
export function outlineGlyph(glyph: Glyph, parts: ReactNode): Drawing {
  return function OutlineGlyph({ width, height, color, stroke, strokeWidth, style, ...rest }) {
    const current = color ?? StyleSheet.flatten(style)?.color ?? glyph.color;
    return (
      <Svg
        viewBox={glyph.viewBox}
        width={width ?? glyph.width}
        height={height ?? glyph.height}
        fill="none"
        color={current}
        stroke={stroke ?? current}
        strokeWidth={strokeWidth ?? 1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        style={style}
        {...rest}
      >
        {parts}
      </Svg>
    );
  };
}

/** A glyph drawn in fills: it follows `color` and `fill`. */
export function solidGlyph(glyph: Glyph, parts: ReactNode): Drawing {
  return function SolidGlyph({ width, height, color, fill, style, ...rest }) {
    const current = color ?? StyleSheet.flatten(style)?.color ?? glyph.color;
    return (
      <Svg
        viewBox={glyph.viewBox}
        width={width ?? glyph.width}
        height={height ?? glyph.height}
        color={current}
        fill={fill ?? current}
        style={style}
        {...rest}
      >
        {/* A button gives its icon a stroke as well, which would thicken the shapes. */}
        <G stroke="none">{parts}</G>
      </Svg>
    );
  };
}

/** An illustration with fixed colors. */
export function picture(artwork: Artwork, parts: ReactNode): Drawing {
  return function Picture({ width, height, ...rest }) {
    return (
      <Svg
        viewBox={artwork.viewBox}
        width={width ?? artwork.width}
        height={height ?? artwork.height}
        fill="none"
        {...rest}
      >
        {parts}
      </Svg>
    );
  };
}
