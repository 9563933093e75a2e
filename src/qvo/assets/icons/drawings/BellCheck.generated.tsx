// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * The size equals the view box, so one unit is one point by default. The bell's stroke of 1.6
 * times its scale of 1.25 gives 2, matching the unscaled shapes. The green disc has no center of
 * its own and so lies at its group's origin, (96, 82); that group must follow the bell to cover
 * its lower right corner, and the tick must follow the disc.
 */
export default picture(
  { width: 140, height: 110, viewBox: '0 0 140 110' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M10 64.3C8.8 32.8 35.2 13.9 70 16.8c37.2 0 63 17.7 60 44.1-2.4 26-27 40-61.2 39.1-34.8 0-57-12.6-58.8-35.7"
      />
      <G strokeWidth="1.6" transform="translate(68 56)scale(1.25)">
        <Circle cy="-30" r="4" fill="#ffd789" />
        <Path fill="#f1a91b" d="M-9 20a9 9 0 0 0 18 0Z" />
        <Path
          fill="#ffd789"
          d="M0-28c-13 0-20.5 10-20.5 22 0 13-3.5 17-8 22.5-1.6 2-.6 4.5 2 4.5h53c2.6 0 3.6-2.5 2-4.5C24 11 20.5 7 20.5-6 20.5-18 13-28 0-28"
        />
        <Path stroke="#fff" strokeWidth="3" d="M-12.5-8q.2-9.2 7-12.4" />
      </G>
      <G transform="translate(96 82)">
        <Circle r="14" fill="#01795c" />
        <Path stroke="#fff" strokeWidth="3.2" d="M-6.3.5-2 4.8l8.6-9.2" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M18 26q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M122 29q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
