// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws an hourglass with a tilted calendar in front of its lower right side. The hourglass is
 * centred at (84, 60) and scaled by 1.25, so its bars reach x 84 + 23 × 1.25 = 112.75, while the
 * calendar starts near 103 and has to be painted later. The calendar's distant rotation pivot also
 * sets its position, about (124, 82), so angle and pivot belong together. Strokes of 1.6 and 3.1
 * offset the two scales, both giving about 2. The bars overlap the glass by one unit to cover its
 * ends, and day cells step by 13, a width of 9 plus a gap of 4.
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
      <G strokeWidth="1.6" transform="translate(84 60)scale(1.25)">
        <Path
          fill="#fff"
          d="M-18-26h36C18-10 5-6 5 0s13 10 13 26h-36C-18 10-5 6-5 0s-13-10-13-26"
        />
        <Path fill="#f1a91b" stroke="none" d="M-11-11h22C8-6 3-4 1 0h-2c-2-4-7-6-10-11" />
        <Path fill="#f1a91b" stroke="none" d="M-14.5 24c1-9 7-11 14.5-15 7.5 4 13.5 6 14.5 15Z" />
        <Rect width="46" height="8" x="-23" y="-33" fill="#6a3db8" rx="4" />
        <Rect width="46" height="8" x="-23" y="25" fill="#6a3db8" rx="4" />
      </G>
      <G strokeWidth="3.1" transform="rotate(6 -720.3 1224)scale(.65)">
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
      <Path fill="#f1a91b" stroke="none" d="M34 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M144 29q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
