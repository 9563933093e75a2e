// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a wide header picture of a receipt with a torn lower edge in front of a purple blob. The
 * receipt is laid out around its own origin, then the matrix scales it by 1.1 and moves it to
 * (172, 60), so its 1.8 stroke becomes about 2, like the outer group's. Its text bars are thick
 * lines with inherited round caps, not rectangles.
 */
export default picture(
  { width: 345, height: 120, viewBox: '0 0 345 120' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M82 68.6c-1.8-33 37.8-52.8 90-49.7 55.8 0 94.5 18.5 90 46.2-3.6 27.3-40.5 41.8-91.8 40.9C118 106 84.7 92.8 82 68.6"
      />
      <G strokeWidth="1.8" transform="matrix(1.1 0 0 1.1 172 60)">
        <Path
          fill="#fff"
          d="M-27-30a5 5 0 0 1 5-5h44a5 5 0 0 1 5 5v64l-6.7-4.5-6.8 4.5-6.7-4.5L0 34l-6.7-4.5-6.8 4.5-6.7-4.5L-27 34Z"
        />
        <Circle cy="-19" r="9" fill="#ddc6f9" stroke="none" />
        <Path d="M0-24.6v11.2m3-7.8Q2.3-23 0-23q-2.8.1-3 2c0 2.8 6.2 1.2 6.2 4 0 1.2-1.4 2-3.2 2q-2.5 0-3.2-1.8" />
        <Path stroke="#d5d1db" strokeWidth="3" d="M-17-3h34m-34 8H7" />
        <Path strokeWidth="3" d="M-17 17h10" />
        <Path stroke="#6a3db8" strokeWidth="3" d="M7 17h10" />
      </G>
    </G>
  </>,
);
