// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a receipt with a torn lower edge and a green tick badge. The receipt is plotted around its
 * own origin, then enlarged 1.1 times and moved to (46, 47); its 1.8 outline therefore comes out
 * at 1.98, matching the 2 used elsewhere. The badge is painted last because it covers the
 * receipt's lower right corner and the tip of the purple line.
 */
export default picture(
  { width: 96, height: 96, viewBox: '0 0 96 96' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M5 57.6c-.9-27.8 18-44.4 43-41.9 26.7 0 45.2 15.6 43 38.9-1.7 23-19.3 35.1-43.9 34.4C22.2 89 6.3 77.9 5 57.6"
      />
      <G strokeWidth="1.8" transform="matrix(1.1 0 0 1.1 46 47)">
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
      <G transform="translate(71 72)">
        <Circle r="13" fill="#01795c" />
        <Path stroke="#fff" strokeWidth="3" d="m-5.9.4 4 4 8-8.5" />
      </G>
    </G>
  </>,
);
