// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a tilted purple payment card with a chip and a ring mark. The viewBox starts at (25, 8)
 * and spans 130 by 106, a tight crop around the backdrop, which runs from about x=26 to 154.
 * Shapes keep the coordinates of a 180 by 120 canvas, so anything moved outside the crop falls
 * beyond the view box.
 */
export default picture(
  { width: 180, height: 120, viewBox: '25 8 130 106' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M26 68.6c-1.3-33 26.9-52.8 64-49.7 39.7 0 67.2 18.5 64 46.2-2.6 27.3-28.8 41.8-65.3 40.9C51.6 106 28 92.8 26 68.6"
      />
      <G strokeWidth="1.5" transform="rotate(-8 488.3 -612.5)scale(1.35)">
        <Rect width="72" height="46" x="-36" y="-23" fill="#6a3db8" rx="7" />
        <Rect width="13" height="10" x="-27" y="-12" fill="#ffd789" rx="2.5" />
        <Path stroke="#fff" strokeWidth="2.6" d="M-27 11h16m6 0H5" />
        <Circle r="5.5" stroke="#fff" strokeWidth="3.4" transform="translate(24 -12)" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M42 20q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M140 91q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
