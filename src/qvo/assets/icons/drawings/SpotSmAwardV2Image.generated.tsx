// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a medal on a round lilac badge that fills the 64 by 64 box. The ribbons are painted first
 * so that the gold disc covers their upper ends, then come the white face with its amber ring and
 * the star. At a scale of .74 the 2.7 stroke shows as about 2, and the disc's radius of 22 as
 * about 16.
 */
export default picture(
  { width: 64, height: 64, viewBox: '0 0 64 64' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Circle cx="32" cy="32" r="32" fill="#ddc6f9" stroke="none" />
      <G strokeWidth="2.7" transform="matrix(.74 0 0 .74 32 32)">
        <Path fill="#6a3db8" d="m-13 8-7 26 10-4 7 8 6-26m10-4 7 26-10-4-7 8-6-26" />
        <Circle cy="-8" r="22" fill="#ffd789" />
        <Circle cy="-8" r="14.5" fill="#fff" stroke="#f1a91b" />
        <Path
          fill="#f1a91b"
          stroke="none"
          d="m0-18 3 6.6 7.2.8-5.3 5 1.4 7.1L0-2l-6.3 3.5 1.4-7.1-5.3-5 7.2-.8Z"
        />
      </G>
    </G>
  </>,
);
