// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a tilted calendar with one amber day, a coin over its lower right corner and two sparkles,
 * all on a lilac blob. The far-off pivot in the calendar's rotate does two jobs: it tilts the page
 * by 4 degrees and carries its origin to about 78, 60, so changing the angle alone would also move
 * the page. Day cells are 9 wide and start 13 apart (-24, -11, 2, 15), which leaves gaps of 4. The
 * coin comes after the calendar in the markup because later shapes paint on top. Scaling by 1.2
 * turns the 1.7 stroke into about 2, matching the coin's unscaled outline.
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
      <G strokeWidth="1.7" transform="rotate(-4 898 -1086.8)scale(1.2)">
        <Rect width="64" height="56" x="-32" y="-25" fill="#fff" rx="9" />
        <Path fill="#6a3db8" d="M-32-10v-6a9 9 0 0 1 9-9h46a9 9 0 0 1 9 9v6Z" />
        <Path strokeWidth="3.5" d="M-15-31v11m30-11v11" />
        <Rect width="9" height="9" x="-24" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-11" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="2" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="15" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-24" y="10" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-11" y="10" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="2" y="10" fill="#f1a91b" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="15" y="10" fill="#edebf1" stroke="none" rx="2.5" />
      </G>
      <G transform="translate(126 82)">
        <Circle r="17" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-11.2-1.7a11 11 0 0 1 9.5-9.5" />
        <Path
          strokeWidth="1.8"
          d="M0-8.8V8.8M4.7-3.5Q3.5-6.2 0-6.3C-2.8-6.3-4.7-5-4.7-3c0 4.3 9.6 1.9 9.6 6.2C5 5 3 6.4 0 6.4q-3.8 0-5-2.9"
        />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M32 30q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M144 29q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
