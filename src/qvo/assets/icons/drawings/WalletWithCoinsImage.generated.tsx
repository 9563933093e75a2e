// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a purple wallet with two banknotes sticking out, two coins beside it and two sparkles, on
 * a lilac blob. The paint order gives the depth: back note, front note, wallet, then the clasp.
 * The front note starts at y -26 and the wallet at -18, so 8 units of note stay visible, or 10
 * after the 1.25 scale. The clasp runs to x 34 while the wallet ends at 32, which makes it stick
 * out a little. The coins are moved but not scaled; each has its own dollar path for its radius,
 * 13 or 11, so both keep a stroke of 1.8.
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
      <G strokeWidth="1.6" transform="translate(82 66)scale(1.25)">
        <Rect width="42" height="20" x="-22" y="-32" fill="#b3d7ce" rx="3" />
        <Circle cx="-1" cy="-23" r="4.5" fill="#67af9d" stroke="none" />
        <Rect width="50" height="20" x="-28" y="-26" fill="#67af9d" rx="3" />
        <Rect width="66" height="46" x="-34" y="-18" fill="#6a3db8" rx="7" />
        <Path stroke="#ddc6f9" strokeDasharray="3 4" strokeWidth="2" d="M-27-10h52" />
        <Path fill="#ddc6f9" d="M34-1v16H16a8 8 0 0 1 0-16Z" />
        <Circle cx="17" cy="7" r="2.6" fill="#2c194d" stroke="none" />
      </G>
      <G transform="translate(136 92)">
        <Circle r="13" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-8.6-1.3a9 9 0 0 1 7.3-7.3" />
        <Path
          strokeWidth="1.8"
          d="M0-6.7V6.7m3.6-9.4q-.9-2-3.6-2.1c-2.1 0-3.6 1-3.6 2.4 0 3.3 7.4 1.5 7.4 4.8 0 1.5-1.6 2.5-3.8 2.5q-3 0-3.8-2.2"
        />
      </G>
      <G transform="translate(144 64)">
        <Circle r="11" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-7.3-1.1A7 7 0 0 1-1-7.3" />
        <Path
          strokeWidth="1.8"
          d="M0-5.7V5.7m3-8Q2.4-4 0-4q-2.8 0-3 2C-3 .8 3.1-.8 3.1 2Q3 4 0 4.1q-2.5 0-3.2-1.8"
        />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M30 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M142 23q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
