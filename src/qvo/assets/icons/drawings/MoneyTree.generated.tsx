// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Potted plant on a lilac blob with a dollar coin on either side. The outer group's stroke is
 * inherited, so the blob switches it off, while the plant uses 1.2 because its 1.7 scale brings
 * that back to about 2. The plant is layered stem, leaves, pot, rim; the stem reaches down to y =
 * 8 and the rim covers 4 to 11, which hides its foot. Both coins are drawn around (0, 0) with
 * identical shapes and differ only in their translate, so a change to one must be repeated in the
 * other.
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
      <G strokeWidth="1.2" transform="matrix(1.7 0 0 1.7 90 66)">
        <Path d="M0 8v-22" />
        <Path
          fill="#67af9d"
          d="M0-8c-2-12-11-16-19-15 0 10 7 17 19 15m0-6c1-12 9-17 17-17 1 10-5 18-17 17M0 2c-3-7-9-9-16-8 1 7 8 11 16 8"
        />
        <Path fill="#f1a91b" d="M-13 7h26l-3 20a4 4 0 0 1-4 3H-6a4 4 0 0 1-4-3Z" />
        <Rect width="30" height="7" x="-15" y="4" fill="#ffd789" rx="3" />
      </G>
      <G transform="translate(58 32)">
        <Circle r="8" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-5.3-.8A5 5 0 0 1-.8-5.3" />
        <Path
          strokeWidth="1.8"
          d="M0-4.1V4m2.2-5.7Q1.7-3 0-3q-2 0-2.2 1.5c0 2 4.5 1 4.5 3Q2.1 2.9 0 3q-1.8 0-2.3-1.4"
        />
      </G>
      <G transform="translate(124 22)">
        <Circle r="8" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-5.3-.8A5 5 0 0 1-.8-5.3" />
        <Path
          strokeWidth="1.8"
          d="M0-4.1V4m2.2-5.7Q1.7-3 0-3q-2 0-2.2 1.5c0 2 4.5 1 4.5 3Q2.1 2.9 0 3q-1.8 0-2.3-1.4"
        />
      </G>
    </G>
  </>,
);
