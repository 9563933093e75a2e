// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a house inside a framed panel, with a building on either side and a potted plant in front.
 * Later groups cover earlier ones: the panel must precede the house, and the plant comes last of
 * the large shapes because it overlaps both the left building and the panel. The buildings end at
 * 135 + 60 and 153 + 42, both 195, just above the ground line at 196, while the pot reaches 173 +
 * 30 × 0.9 = 200 and so looks nearer. Window rows on the left building step by 18.8, a height of
 * 13.8 plus a gap of 5.
 */
export default picture(
  { width: 330, height: 230, viewBox: '0 0 330 230' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M27 140.6c-2.8-63 58-100.8 138-95 85.6 0 144.9 35.4 138 88.3-5.5 52-62.1 79.8-140.8 78.1-80 0-131-25.2-135.2-71.4"
      />
      <Path d="M24 196h282" />
      <G transform="translate(78 135)">
        <Rect width="56" height="120" x="-28" y="-60" fill="#ddc6f9" rx="4" />
        <Rect width="7" height="13.8" x="-18.2" y="-53" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="-3.5" y="-53" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="11.2" y="-53" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="-18.2" y="-34.2" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="-3.5" y="-34.2" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="11.2" y="-34.2" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="-18.2" y="-15.4" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="-3.5" y="-15.4" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="11.2" y="-15.4" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="-18.2" y="3.4" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="-3.5" y="3.4" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="11.2" y="3.4" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="-18.2" y="22.2" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="-3.5" y="22.2" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="13.8" x="11.2" y="22.2" fill="#fff" stroke="none" rx="1.5" />
        <Path fill="#6a3db8" d="M-6 60V47a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v13Z" />
      </G>
      <G transform="translate(258 153)">
        <Rect width="50" height="84" x="-25" y="-42" fill="#fff" rx="4" />
        <Rect width="7" height="14.3" x="-16.2" y="-35" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Rect width="7" height="14.3" x="-3.5" y="-35" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Rect width="7" height="14.3" x="9.2" y="-35" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="14.3" x="-16.2" y="-15.7" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Rect width="7" height="14.3" x="-3.5" y="-15.7" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="14.3" x="9.2" y="-15.7" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Rect width="7" height="14.3" x="-16.2" y="3.7" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Rect width="7" height="14.3" x="-3.5" y="3.7" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Rect width="7" height="14.3" x="9.2" y="3.7" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Path fill="#6a3db8" d="M-6 42V29a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v13Z" />
      </G>
      <G transform="translate(166 112)">
        <Rect width="120" height="84" x="-60" y="-42" fill="#fff" rx="6" />
        <Path fill="#ddc6f9" d="M-60-30v-6a6 6 0 0 1 6-6H54a6 6 0 0 1 6 6v6Z" />
        <Circle cx="-52" cy="-36" r="1.8" fill="#2c194d" stroke="none" />
        <Circle cx="-45" cy="-36" r="1.8" fill="#2c194d" stroke="none" />
      </G>
      <G strokeWidth="2.4" transform="matrix(.82 0 0 .82 166 120)">
        <Rect width="9" height="18" x="13" y="-30" fill="#ddc6f9" rx="1.5" />
        <Path fill="#fff" d="M-26-4h52v34h-52Z" />
        <Path
          fill="#6a3db8"
          d="m-33-1.5 30-28a4.5 4.5 0 0 1 6 0l30 28c2 2 .7 4.5-2 4.5h-62c-2.7 0-4-2.5-2-4.5"
        />
        <Path fill="#ffd789" d="M-7 30V16a7 7 0 0 1 14 0v14Z" />
        <Circle cx="3" cy="21" r="1.3" fill="#2c194d" stroke="none" />
        <Rect width="8" height="9" x="-20" y="11" fill="#b1d4ff" rx="1.5" />
        <Rect width="8" height="9" x="12" y="11" fill="#b1d4ff" rx="1.5" />
      </G>
      <G strokeWidth="2.2" transform="matrix(.9 0 0 .9 112 173)">
        <Path d="M0 8v-22" />
        <Path
          fill="#67af9d"
          d="M0-8c-2-12-11-16-19-15 0 10 7 17 19 15m0-6c1-12 9-17 17-17 1 10-5 18-17 17M0 2c-3-7-9-9-16-8 1 7 8 11 16 8"
        />
        <Path fill="#f1a91b" d="M-13 7h26l-3 20a4 4 0 0 1-4 3H-6a4 4 0 0 1-4-3Z" />
        <Rect width="30" height="7" x="-15" y="4" fill="#ffd789" rx="3" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M50 46q1.6 8.4 10 10-8.4 1.6-10 10-1.6-8.4-10-10 8.4-1.6 10-10"
      />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M274 54q1.3 6.7 8 8-6.7 1.3-8 8-1.3-6.7-8-8 6.7-1.3 8-8"
      />
      <Path fill="#f1a91b" stroke="none" d="M226 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
    </G>
  </>,
);
