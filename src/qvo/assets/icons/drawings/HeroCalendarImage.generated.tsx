// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a tilted calendar with a clock over its lower right corner. The far-off pivot in the
 * calendar's rotate also does the work of a move: turning by -3 degrees about (1737.3, -2132.7)
 * puts the local origin near (114, 88), so changing the angle alone would throw the calendar far
 * across the canvas. Day squares are 9 wide and start every 13 units, which leaves gaps of 4, and
 * one of them is yellow. The clock comes later so that it covers the calendar, and its radius is
 * 15 * 1.5 = 22.5.
 */
export default picture(
  { width: 240, height: 180, viewBox: '0 0 240 180' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M28 105.6c-1.8-48 38.6-76.8 92-72.3 57 0 96.6 26.9 92 67.2-3.7 39.7-41.4 60.8-93.8 59.5-53.4 0-87.4-19.2-90.2-54.4"
      />
      <G strokeWidth="1.1" transform="rotate(-3 1737.3 -2132.7)scale(1.9)">
        <Rect width="64" height="56" x="-32" y="-25" fill="#fff" rx="9" />
        <Path fill="#6a3db8" d="M-32-10v-6a9 9 0 0 1 9-9h46a9 9 0 0 1 9 9v6Z" />
        <Path strokeWidth="3.5" d="M-15-31v11m30-11v11" />
        <Rect width="9" height="9" x="-24" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-11" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="2" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="15" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-24" y="10" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-11" y="10" fill="#f1a91b" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="2" y="10" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="15" y="10" fill="#edebf1" stroke="none" rx="2.5" />
      </G>
      <G strokeWidth="1.3" transform="matrix(1.5 0 0 1.5 178 134)">
        <Circle r="15" fill="#fff" />
        <Path strokeWidth="2.6" d="M0-7.5V0l5.4 3.2" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M36 51q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9"
      />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M208 49q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
    </G>
  </>,
);
