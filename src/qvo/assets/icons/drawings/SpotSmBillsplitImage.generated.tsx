// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws two receipts side by side on a round badge, one leaning left and one right. The right one
 * mirrors the left about x = 32, so matching points add up to 64: 10.9 pairs with 53.1, and 17.4
 * with 46.6. An edit to one receipt needs the same edit at 64 minus x on the other. The dollar
 * signs are placed by that rule too, but their curves are not flipped, or the right one would read
 * backwards. The receipts come closest at the bottom, 30.6 against 33.4, and the two outlines take
 * 2 of that 2.8.
 */
export default picture(
  { width: 64, height: 64, viewBox: '0 0 64 64' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Circle cx="32" cy="32" r="32" fill="#ddc6f9" stroke="none" />
      <G strokeWidth="3">
        <Path
          fill="#fff"
          strokeWidth="2"
          d="M10.9 13.5a3.3 3.3 0 0 1 3-3.5l13.5-1 3.2 44.8-3.9-2-4.2 3.2-4.6-2.6-4 3.2Z"
        />
        <Path
          stroke="#d5d1db"
          strokeWidth="2"
          d="m17.4 30.9 7.9-.6m-7.5 6.5 7.9-.5m-7.5 6.5 4.6-.4"
        />
        <Path
          fill="#fff"
          strokeWidth="2"
          d="M53.1 13.5a3.3 3.3 0 0 0-3-3.5L36.6 9l-3.2 44.8 3.9-2 4.2 3.2 4.6-2.6 4 3.2Z"
        />
        <Path
          stroke="#d5d1db"
          strokeWidth="2"
          d="m46.6 30.9-7.9-.6m7.5 6.5-7.9-.5m7.5 6.5-4.6-.4"
        />
        <Path
          stroke="#6a3db8"
          strokeWidth="1.3"
          d="M20.8 14.9v7.8m2.1-5.5q-.5-1.2-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8q-.2 1.4-2.2 1.5-1.8 0-2.2-1.3"
        />
        <Path
          stroke="#6a3db8"
          strokeWidth="1.3"
          d="M43.2 14.9v7.8m2.1-5.5q-.5-1.2-2-1.2-2 0-2.2 1.4c0 2 4.3.8 4.3 2.8q-.1 1.4-2.2 1.5-1.7 0-2.2-1.3"
        />
      </G>
    </G>
  </>,
);
