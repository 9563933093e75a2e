// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a gold key turned 35 degrees on a round badge. The shaft is painted first and starts at y
 * 6.5, just inside the round head, which reaches down to 7 and so hides the join. The hole is a
 * white disc on top, not an opening that shows the badge.
 */
export default picture(
  { width: 64, height: 64, viewBox: '0 0 64 64' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Circle cx="32" cy="32" r="32" fill="#ddc6f9" stroke="none" />
      <G strokeWidth="2.1" transform="rotate(35 -33.2 66.2)scale(.95)">
        <Path fill="#ffd789" d="M-3.5 6.5h7v26l-3.5 4-3.5-4V29l4-3-4-3.2v-3.2l4-3-4-3Z" />
        <Circle cy="-7" r="14" fill="#ffd789" />
        <Circle cy="-11" r="4.2" fill="#fff" />
      </G>
    </G>
  </>,
);
