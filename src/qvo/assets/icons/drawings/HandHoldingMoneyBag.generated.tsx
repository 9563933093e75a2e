// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a hand reaching out under a money bag, in front of a pale blob. Hand and bag have their
 * own local coordinates, and each group sets a strokeWidth that offsets its scale: 1.9 * 1.05 and
 * 2.2 * .9 both come to about 2, the width of the outer group. A change of scale needs a matching
 * change of width to keep the outlines even. The white coin sits in a further group moved 9 down,
 * so its centre lands at y 46 + 9 * .9 = 54.1.
 */
export default picture(
  { width: 180, height: 120, viewBox: '0 0 180 120' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M26 68.6c-1.3-33 26.9-52.8 64-49.7 39.7 0 67.2 18.5 64 46.2-2.6 27.3-28.8 41.8-65.3 40.9C51.6 106 28 92.8 26 68.6"
      />
      <G strokeWidth="1.9" transform="translate(92 82)scale(1.05)">
        <Path
          fill="#ffd789"
          d="M-44 8h16l14-3C-4 4 2 6 8 8h14a5 5 0 0 1 0 10H6h16l18-9c6-3 11 3 6 7L26 28c-4 3-8 4-14 4h-28l-12-3h-16Z"
        />
        <Rect width="16" height="32" x="-58" y="3" fill="#6a3db8" rx="3" />
      </G>
      <G strokeWidth="2.2" transform="matrix(.9 0 0 .9 104 46)">
        <Path
          fill="#ffd789"
          d="M-9-19c-13 7-22 20-22 33 0 12 8 18 31 18s31-6 31-18c0-13-9-26-22-33Z"
        />
        <Path fill="#ffd789" d="M-13-33c3 2 5 1 8-1 3.5 2.5 6.5 2.5 10 0 3 2 5 3 8 1L9-19H-9Z" />
        <Rect width="23" height="6" x="-11.5" y="-21" fill="#6a3db8" rx="3" />
        <G transform="translate(0 9)">
          <Circle r="12.5" fill="#fff" stroke="none" />
          <Path d="M0-8.5v17M4.6-3.4Q3.4-6 0-6.1c-2.7 0-4.6 1.2-4.6 3.1 0 4.2 9.4 1.8 9.4 6 0 1.9-2 3.2-4.8 3.2q-3.7 0-4.8-2.8" />
        </G>
      </G>
      <Path fill="#f1a91b" stroke="none" d="M40 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M154 45q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
