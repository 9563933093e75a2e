// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a tilted bill with a zigzag lower edge and a yellow warning triangle over its lower right
 * corner. The bill's rotate also places it: -4 degrees about (1315, -1531) puts its origin near
 * (110, 88), so the angle can't change without a new pivot. The dot of the exclamation mark is a
 * line just .2 long and 6.1 wide; it looks round because of the strokeLinecap set on the outer
 * group, and would shrink to a thin sliver without it.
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
      <G strokeWidth="1.1" transform="rotate(-4 1315 -1531)scale(1.85)">
        <Path
          fill="#fff"
          d="M-27-30a5 5 0 0 1 5-5h44a5 5 0 0 1 5 5v64l-6.7-4.5-6.8 4.5-6.7-4.5L0 34l-6.7-4.5-6.8 4.5-6.7-4.5L-27 34Z"
        />
        <Circle cy="-19" r="9" fill="#ddc6f9" stroke="none" />
        <Path
          strokeWidth="1.8"
          d="M0-24.6v11.2m3-7.8Q2.3-23 0-23q-2.8.1-3 2c0 2.8 6.2 1.2 6.2 4 0 1.2-1.4 2-3.2 2q-2.5 0-3.2-1.8"
        />
        <Path stroke="#d5d1db" strokeWidth="3" d="M-17-3h34m-34 8H7" />
        <Path strokeWidth="3" d="M-17 17h10" />
        <Path stroke="#6a3db8" strokeWidth="3" d="M7 17h10" />
      </G>
      <G strokeWidth="1.2">
        <Path
          fill="#f1a91b"
          strokeWidth="2"
          d="M157.4 101.7a7.7 7.7 0 0 1 13.2 0l23.3 40.7a7.7 7.7 0 0 1-6.6 11.4h-46.6a7.7 7.7 0 0 1-6.6-11.4Z"
        />
        <Path strokeWidth="6.1" d="M164 114.4v14.5m0 11.7v.2" />
      </G>
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M40 50q1.3 6.7 8 8-6.7 1.3-8 8-1.3-6.7-8-8 6.7-1.3 8-8"
      />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M200 51q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
    </G>
  </>,
);
