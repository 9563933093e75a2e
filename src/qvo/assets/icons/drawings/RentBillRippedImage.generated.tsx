// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a bill torn in two, with the upper piece tilted and painted over the lower one. Its
 * rotation pivot lies far outside the picture, so the rotation also does the positioning: local
 * (0, 0) lands near (35.5, 39.9). Changing the angle by one degree alone would move the piece by
 * about 9 units, so adjust the pivot with it.
 */
export default picture(
  { width: 73, height: 90, viewBox: '0 0 73 90' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#fff"
        d="M9 47.6 7.4 78.2a5 5 0 0 0 4.8 5.4L57 85.9a5 5 0 0 0 5.4-4.8l1.5-28.5-8.4 4.6-7.8-6.5-9.6 6.6-8.8-6.6-10.5 4.6Z"
      />
      <Path stroke="#d5d1db" strokeWidth="3.1" d="M18.3 64.5 53 66.3m-35.2 7.3 14.3.8" />
      <Path stroke="#6a3db8" strokeWidth="3.1" d="m43.3 75 9.2.5" />
      <G transform="rotate(-6 398.4 -318.5)scale(1.02)">
        <Path fill="#fff" d="M-27-8v-22a5 5 0 0 1 5-5h44a5 5 0 0 1 5 5v25l-8 5-8-6-9 7-9-6-10 5Z" />
        <Circle cy="-22" r="8" fill="#ddc6f9" stroke="none" />
        <Path
          strokeWidth="1.8"
          d="M0-27.3v10.6m2.9-7.4Q2-25.7 0-25.8q-2.7.1-2.9 2c0 2.5 5.9 1 5.9 3.7 0 1.1-1.3 2-3 2q-2.3 0-3-1.8"
        />
      </G>
    </G>
  </>,
);
