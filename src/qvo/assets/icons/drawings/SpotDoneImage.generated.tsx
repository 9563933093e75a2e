// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a large green disc with a white tick, surrounded by five stars of different sizes. The
 * disc is plotted small and enlarged 2.6 times at (90, 62), so its radius of 14 becomes 36.4. That
 * is why the group stroke is as low as .8, which shows as about 2.1, while the tick's 3.2 grows to
 * a bold 8.3.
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
      <G strokeWidth=".8" transform="matrix(2.6 0 0 2.6 90 62)">
        <Circle r="14" fill="#01795c" />
        <Path stroke="#fff" strokeWidth="3.2" d="M-6.3.5-2 4.8l8.6-9.2" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M36 27q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9"
      />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M148 27q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#f1a91b" stroke="none" d="M146 88q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M36 87q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path fill="#f1a91b" stroke="none" d="M112 8q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
    </G>
  </>,
);
