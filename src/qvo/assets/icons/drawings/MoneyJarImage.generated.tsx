// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Coin jar on a lilac blob, with two loose coins above and sparkles around it. The outer group
 * hands its dark 2-unit stroke down, so flat shapes must opt out with stroke "none". Scaled groups
 * set thinner strokes to compensate: .9 × 2.25 and 1.5 × 1.35 both give about 2. Order matters
 * inside the jar: glass first, then the coins from upper to lower rows, each covering earlier
 * ones, then highlight and lid. The loose coins are placed by rotating about far-off pivots: -12
 * degrees puts one centre near (116, 52), 10 degrees the other near (184, 38), so changing an
 * angle also moves its coin.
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
      <G strokeWidth=".9" transform="translate(150 166)scale(2.25)">
        <Path
          fill="#fff"
          d="M-25-24h50c8 5 11 11 11 20v30c0 8-5 12-13 12h-46c-8 0-13-4-13-12V-4c0-9 3-15 11-20"
        />
        <Circle cx="-6" cy="-5" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M-6-9v8m2.1-5.6Q-4.3-7.7-6-7.8q-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8Q-4-2.2-6-2.1q-1.8 0-2.2-1.3"
        />
        <Circle cx="12" cy="-3" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M12-7v8m2.1-5.6q-.5-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8 0 .9-1 1.5-2.2 1.5q-1.8 0-2.2-1.3"
        />
        <Circle cx="-17" cy="8" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M-17 4v8m2.1-5.6q-.5-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8 0 .9-1 1.5-2.2 1.5q-1.8 0-2.2-1.3"
        />
        <Circle cx="2" cy="7" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M2 3v8m2.1-5.6Q3.7 4.3 2 4.2q-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8Q4 9.8 2 9.9.2 9.9-.2 8.6"
        />
        <Circle cx="20" cy="9" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M20 5v8m2.1-5.6q-.5-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8q-.2 1.4-2.2 1.5-1.8 0-2.2-1.3"
        />
        <Circle cx="-24" cy="19" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M-24 15v8m2.1-5.6q-.5-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8q-.2 1.4-2.2 1.5-1.8 0-2.2-1.3"
        />
        <Circle cx="-8" cy="19" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M-8 15v8m2.1-5.6q-.4-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8Q-6 21.8-8 21.9q-1.8 0-2.2-1.3"
        />
        <Circle cx="9" cy="20" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M9 16v8m2.1-5.6q-.5-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8Q11 22.8 9 22.9q-1.8 0-2.2-1.3"
        />
        <Circle cx="25" cy="21" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M25 17v8m2.1-5.6q-.5-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8q-.2 1.4-2.2 1.5-1.8 0-2.2-1.3"
        />
        <Circle cx="-20" cy="29" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M-20 25v8m2.1-5.6q-.5-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8q-.2 1.4-2.2 1.5-1.8 0-2.2-1.3"
        />
        <Circle cx="-4" cy="30" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M-4 26v8m2.1-5.6q-.4-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8Q-2 32.8-4 32.9q-1.8 0-2.2-1.3"
        />
        <Circle cx="12" cy="30" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M12 26v8m2.1-5.6q-.5-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8 0 .9-1 1.5-2.2 1.5q-1.8 0-2.2-1.3"
        />
        <Circle cx="22" cy="29" r="7.6" fill="#ffd789" />
        <Path
          strokeWidth="1.3"
          d="M22 25v8m2.1-5.6q-.5-1.1-2.1-1.2-2 0-2.1 1.4c0 2 4.3.8 4.3 2.8q-.2 1.4-2.2 1.5-1.8 0-2.2-1.3"
        />
        <Path stroke="#ddc6f9" strokeWidth="3.4" d="M-29 2q0-10.5 6-15" />
        <Rect width="58" height="8" x="-29" y="-31" fill="#ddc6f9" rx="4" />
      </G>
      <G strokeWidth="1.5" transform="rotate(-12 305.4 -525.8)scale(1.35)">
        <Circle r="14" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-9.2-1.4a9 9 0 0 1 7.8-7.8" />
        <Path
          strokeWidth="1.8"
          d="M0-7.2V7.2m3.9-10Q2.9-5.2 0-5.3c-2.3 0-3.9 1-3.9 2.7 0 3.5 8 1.5 8 5Q3.8 5.2 0 5.3c-2 0-3.6-.9-4-2.4"
        />
      </G>
      <G strokeWidth="1.5" transform="rotate(10 -125.2 1070.6)scale(1.35)">
        <Circle r="14" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-9.2-1.4a9 9 0 0 1 7.8-7.8" />
        <Path
          strokeWidth="1.8"
          d="M0-7.2V7.2m3.9-10Q2.9-5.2 0-5.3c-2.3 0-3.9 1-3.9 2.7 0 3.5 8 1.5 8 5Q3.8 5.2 0 5.3c-2 0-3.6-.9-4-2.4"
        />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M52 80q2 10 12 12-10 2-12 12-2-10-12-12 10-2 12-12" />
      <Path fill="#fff" stroke="none" d="M258 99q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9" />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M244 187q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9"
      />
      <Path fill="#fff" stroke="none" d="M42 169q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7" />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M226 55q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
    </G>
  </>,
);
