/*
 * Draws a horizontal line in an SVG canvas of fixed height. A solid line is a rounded rectangle, a
 * dotted one a stroke of short dashes whose round caps turn them into dots.
 */
import { Line, Rect, Svg } from 'react-native-svg';

const CANVAS_HEIGHT = 2;
/**
 * Both styles are centered here: a solid line of width 1 starts at 1 - 0.5 = 0.5, one of width 2
 * at 0.
 */
const MIDDLE = CANVAS_HEIGHT / 2;

export interface UnderlineProps {
  color: string;
  /** Default 2. */
  strokeWidth?: number;
  /** Default `solid`. */
  dashStyle?: 'solid' | 'dotted';
}

/** A line as wide as its parent. */
export const Underline = ({ color, strokeWidth = 2, dashStyle = 'solid' }: UnderlineProps) => (
  <Svg width="100%" height={CANVAS_HEIGHT}>
    {dashStyle === 'solid' && (
      <Rect
        width="100%"
        height={strokeWidth}
        y={MIDDLE - strokeWidth / 2}
        rx={1}
        ry={1}
        fill={color}
      />
    )}
    {dashStyle === 'dotted' && (
      <Line
        x1="0"
        y1={MIDDLE}
        x2="100%"
        y2={MIDDLE}
        stroke={color}
        strokeWidth={strokeWidth}
        strokeDasharray="1, 5"
        strokeLinecap="round"
      />
    )}
  </Svg>
);
