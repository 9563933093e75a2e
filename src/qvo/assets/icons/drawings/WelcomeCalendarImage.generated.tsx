// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a large calendar with a small house and a green tick badge in front of its lower corners,
 * above a flat shadow. Each group has its own scale and a stroke width to offset it: .7 at 2.9,
 * 1.5 at 1.3 and 1.2 at 1.7 all show as about 2. Day cells are 7 wide and start 11 apart, from
 * -25.5 to 18.5, which leaves 6.5 free on both sides of the page. The house stands on the shadow's
 * centre line, since 211 plus 30 times 1.3 is 250, and it hides the first cell of the bottom row.
 */
export default picture(
  { width: 300, height: 300, viewBox: '0 0 300 300' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M22 160C16 88 70 34 148 32c76-2 132 46 132 120 0 70-46 116-126 118-78 2-126-38-132-110"
      />
      <Ellipse cx="150" cy="250" fill="#958ca6" stroke="none" rx="92" ry="9" />
      <G strokeWidth=".7" transform="matrix(2.9 0 0 2.9 150 146)">
        <Rect width="64" height="56" x="-32" y="-25" fill="#fff" rx="9" />
        <Path fill="#6a3db8" d="M-32-10v-6a9 9 0 0 1 9-9h46a9 9 0 0 1 9 9v6Z" />
        <Path strokeWidth="3.5" d="M-15-31v11m30-11v11" />
        <Rect width="7" height="7" x="-25.5" y="-5" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="-14.5" y="-5" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="-3.5" y="-5" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="7.5" y="-5" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="18.5" y="-5" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="-25.5" y="6" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="-14.5" y="6" fill="#6a3db8" stroke="none" rx="2" />
        <Rect width="7" height="7" x="-3.5" y="6" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="7.5" y="6" fill="#f1a91b" stroke="none" rx="2" />
        <Rect width="7" height="7" x="18.5" y="6" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="-25.5" y="17" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="-14.5" y="17" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="-3.5" y="17" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="7.5" y="17" fill="#edebf1" stroke="none" rx="2" />
        <Rect width="7" height="7" x="18.5" y="17" fill="#edebf1" stroke="none" rx="2" />
      </G>
      <G strokeWidth="1.5" transform="matrix(1.3 0 0 1.3 78 211)">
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
      <G strokeWidth="1.2" transform="matrix(1.7 0 0 1.7 232 208)">
        <Circle r="14" fill="#01795c" />
        <Path stroke="#fff" strokeWidth="3.2" d="M-6.3.5-2 4.8l8.6-9.2" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M44 80q2 10 12 12-10 2-12 12-2-10-12-12 10-2 12-12" />
      <Path fill="#fff" stroke="none" d="M254 87q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9" />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M268 151q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
    </G>
  </>,
);
