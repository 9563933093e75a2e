// Written by `npm run generate` from the artwork; change that instead.

import { G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a page of text with a folded corner, set on a lavender blob among four stars. The page
 * outline is cut diagonally from (181.5, 11.4) to about (205.7, 35.7), and the lavender fold is a
 * separate path over the same two points, so both must move together. The blob covers roughly x 98
 * to 246 of the 345 wide canvas, which leaves broad empty margins at the sides.
 */
export default picture(
  { width: 345, height: 120, viewBox: '0 0 345 120' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M98 70.9c-1.5-34.5 31-55.2 74-52 45.9 0 77.7 19.3 74 48.3-3 28.5-33.3 43.7-75.5 42.8-42.9 0-70.3-13.8-72.5-39.1"
      />
      <G strokeWidth="1.5">
        <Path
          fill="#fff"
          strokeWidth="2"
          d="M138.3 18.2a7 7 0 0 1 6.7-6.8h36.5l24.2 24.3v66.2a7 7 0 0 1-6.7 6.7h-54a7 7 0 0 1-6.7-6.7Z"
        />
        <Path fill="#ddc6f9" strokeWidth="2" d="M181.5 11.4v17.5a7 7 0 0 0 6.7 6.8h17.6Z" />
        <Path
          stroke="#d5d1db"
          strokeWidth="4.1"
          d="M151.8 33h16.1m-16.2 16.2h40.6m-40.6 12.1h40.6m-40.6 12.2h24.4"
        />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M112 25q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9"
      />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M232 33q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#f1a91b" stroke="none" d="M226 86q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M122 85q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
