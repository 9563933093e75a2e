// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a house with stacked boxes, a potted plant and a key. The house walls end at local y 30,
 * so 106 + 30 * 2.2 = 172 puts them on the ground line. The chimney comes before the roof, which
 * hides its foot. The small box ends at 124 + 13 = 137, the top edge of the one below. The key's
 * rotate has a distant pivot that also moves it: 30 degrees about (21.3, 542.3) puts its origin
 * near (274, 62), so angle and pivot have to change together. Group stroke widths offset the
 * scales, as in .9 * 2.2.
 */
export default picture(
  { width: 330, height: 200, viewBox: '0 0 330 200' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M33 122.8c-2.6-54 55.4-86.4 132-81.4 81.8 0 138.6 30.3 132 75.6-5.3 44.7-59.4 68.4-134.6 67C85.8 184 37 162.4 33 122.8"
      />
      <Path d="M30 172h270" />
      <G strokeWidth=".9" transform="matrix(2.2 0 0 2.2 172 106)">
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
      <G transform="translate(76 154)">
        <Rect width="44" height="34" x="-22" y="-17" fill="#ffd789" rx="3.5" />
        <Path fill="#fff" d="M-6-17H6v11.6L3-8 0-5.4-3-8l-3 2.5Z" />
      </G>
      <G transform="translate(78 124)">
        <Rect width="32" height="26" x="-16" y="-13" fill="#f1a91b" rx="3.5" />
        <Path fill="#fff" d="M-6-13H6v8.8L3-6.7 0-4.2l-3-2.5-3 2.5Z" />
      </G>
      <G strokeWidth="1.7" transform="translate(266 145)scale(1.15)">
        <Path d="M0 8v-22" />
        <Path
          fill="#67af9d"
          d="M0-8c-2-12-11-16-19-15 0 10 7 17 19 15m0-6c1-12 9-17 17-17 1 10-5 18-17 17M0 2c-3-7-9-9-16-8 1 7 8 11 16 8"
        />
        <Path fill="#f1a91b" d="M-13 7h26l-3 20a4 4 0 0 1-4 3H-6a4 4 0 0 1-4-3Z" />
        <Rect width="30" height="7" x="-15" y="4" fill="#ffd789" rx="3" />
      </G>
      <G strokeWidth="2.5" transform="rotate(30 21.3 542.3)scale(.8)">
        <Path fill="#ffd789" d="M-3.5 6.5h7v26l-3.5 4-3.5-4V29l4-3-4-3.2v-3.2l4-3-4-3Z" />
        <Circle cy="-7" r="14" fill="#ffd789" />
        <Circle cy="-11" r="4.2" fill="#fff" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M58 55q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9"
      />
      <Path fill="#6a3db8" stroke="none" d="M236 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
    </G>
  </>,
);
