// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a phone between a heart and a dollar coin. The phone is stacked from the back: dark body,
 * white screen, then the notch, which starts at the screen's top edge and would vanish if painted
 * before it. It is built around its own origin, so scaling by 1.95 and moving to (120, 90) centres
 * it on the 240 by 180 canvas, with a body 78 * 1.95 = 152.1 high. The button's radius of 4.5 is
 * half its height, which gives round ends. Widths of 1 and 1.5 on the phone and coin groups both
 * scale to 1.95, close to the outer 2.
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
      <G strokeWidth="1" transform="translate(120 90)scale(1.95)">
        <Rect width="42" height="78" x="-21" y="-39" fill="#2c194d" rx="9" />
        <Rect width="35" height="70" x="-17.5" y="-35" fill="#fff" stroke="none" rx="6" />
        <Rect width="12" height="4.5" x="-6" y="-35" fill="#2c194d" stroke="none" rx="2" />
        <G stroke="none">
          <Path fill="#2c194d" d="M4.4-19.7a8 8 0 0 1-7.5 14l2.2-4.1a3.3 3.3 0 0 0 3-5.7Z" />
          <Path fill="#6a3db8" d="M-4.4-6.3a8 8 0 0 1 7.5-14l-2.2 4a3.3 3.3 0 0 0-3 5.7Z" />
        </G>
        <Path stroke="#d5d1db" strokeWidth="3" d="M-9 6H9m-15 7H6" />
        <Rect width="24" height="9" x="-12" y="20" fill="#6a3db8" stroke="none" rx="4.5" />
      </G>
      <G strokeWidth="1.5" transform="matrix(1.3 0 0 1.3 184 70)">
        <Circle r="13" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-8.6-1.3a9 9 0 0 1 7.3-7.3" />
        <Path
          strokeWidth="1.8"
          d="M0-6.7V6.7m3.6-9.4q-.9-2-3.6-2.1c-2.1 0-3.6 1-3.6 2.4 0 3.3 7.4 1.5 7.4 4.8 0 1.5-1.6 2.5-3.8 2.5q-3 0-3.8-2.2"
        />
      </G>
      <G strokeWidth="3.3">
        <Path
          fill="#e27474"
          strokeWidth="2"
          d="M56.9 91.5c-6.2-3-18.2-7.8-20-15.7-1-5 1.8-9 6.2-10 3.6-.7 6.9.8 9 3.4 1-3.3 3.4-6 6.9-6.7 4.4-1 8.6 1.6 9.7 6.6 1.6 7.9-7.4 17.2-11.8 22.4"
        />
        <Path stroke="#fff" strokeWidth="1.8" d="M41.4 75.2c-.5-2.4.5-4.4 2.6-5.2" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M42 118q1.3 6.7 8 8-6.7 1.3-8 8-1.3-6.7-8-8 6.7-1.3 8-8"
      />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M204 117q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
    </G>
  </>,
);
