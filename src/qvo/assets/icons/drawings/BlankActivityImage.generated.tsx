// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a page with a folded corner and a small clock over its lower right corner. The fold starts
 * at (67.4, 10.2), where the page outline turns diagonal, so the two paths have to move together.
 * The clock comes last because its white fill hides the page edge behind it; the shortest text
 * line ends at x=63.2, clear of the clock's left edge at 73.
 */
export default picture(
  { width: 120, height: 96, viewBox: '0 0 120 96' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M8 57.7c-1-28.5 21.8-45.6 52-43 32.2 0 54.6 16 52 40-2 23.5-23.4 36-53 35.3C28.8 90 9.6 78.6 8 57.7"
      />
      <G strokeWidth="1.9">
        <Path
          fill="#fff"
          strokeWidth="2"
          d="M33.8 15.4a5.3 5.3 0 0 1 5.2-5.2h28.4l18.8 18.9v51.5a5.3 5.3 0 0 1-5.2 5.2H39a5.3 5.3 0 0 1-5.2-5.2Z"
        />
        <Path fill="#ddc6f9" strokeWidth="2" d="M67.4 10.2v13.6a5.3 5.3 0 0 0 5.2 5.3h13.7Z" />
        <Path
          stroke="#d5d1db"
          strokeWidth="3.2"
          d="M44.3 27h12.6M44.3 39.6h31.5M44.3 49h31.5m-31.5 9.5h18.9"
        />
      </G>
      <G transform="translate(84 74)">
        <Circle r="11" fill="#fff" />
        <Path strokeWidth="1.9" d="M0-5.5V0l4 2.4" />
      </G>
    </G>
  </>,
);
