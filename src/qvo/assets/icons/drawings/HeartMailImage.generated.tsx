// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws an envelope with a red heart rising from its top edge. The envelope is built around its
 * own origin, then scaled by 1.25 and moved to (90, 74), so its 46-high body spans y 45.25 to
 * 102.75. The heart uses canvas coordinates and reaches down to about y 60.7, so it has to come
 * after the flap to overlap it. Strokes grow with the scale too: width 1.6 * 1.25 gives the common
 * outline of 2.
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
      <G strokeWidth="1.6" transform="translate(90 74)scale(1.25)">
        <Rect width="68" height="46" x="-34" y="-23" fill="#fff" rx="6" />
        <Path d="M-32 19-9 0m41 19L9 0" />
        <Path
          fill="#ddc6f9"
          d="M-33-19c0-2.5 2.3-4 5-4h56c2.7 0 5 1.5 5 4L4 4.5a6.5 6.5 0 0 1-8 0Z"
        />
      </G>
      <G strokeWidth="2.2">
        <Path
          fill="#e27474"
          strokeWidth="2"
          d="M90 60.7c-8.1-6.3-24.3-17.1-24.3-29.3 0-7.6 5.4-12.5 12.1-12.5 5.5 0 9.9 3.1 12.2 7.6 2.3-4.5 6.8-7.6 12.2-7.6 6.7 0 12.1 4.9 12.1 12.6 0 12.1-16.2 22.9-24.3 29.2"
        />
        <Path stroke="#fff" strokeWidth="2.7" d="M72.5 31.9c0-3.6 2-6.3 5.4-6.7" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M34 33q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#6a3db8" stroke="none" d="M148 38q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#f1a91b" stroke="none" d="M126 16q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
    </G>
  </>,
);
