// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a small house between two taller buildings, all standing on one ground line at y 96. Each
 * has its own origin, so its height and offset must be changed together: the left one ends at 64 +
 * 31 = 95, the right one at 73 + 22 = 95 and the house at 69 + 30 × 0.88 = 95.4, which lets their
 * outlines meet the line. The house's stroke of 2.3 shrinks to about 2 under the same scale.
 * Inside it, the roof follows the chimney and walls to cover their joins. Windows on the right
 * building without an x start at 0.
 */
export default picture(
  { width: 160, height: 107, viewBox: '0 0 160 107' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M12 64.3c-1.4-31.5 28.6-50.4 68-47.5 42.2 0 71.4 17.7 68 44.1-2.7 26-30.6 40-69.4 39.1C39.2 100 14 87.4 12 64.3"
      />
      <Path d="M14 96h132" />
      <G transform="translate(38 64)">
        <Rect width="32" height="62" x="-16" y="-31" fill="#ddc6f9" rx="4" />
        <Rect width="7" height="4" x="-8.5" y="-24" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="4" x="1.5" y="-24" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="4" x="-8.5" y="-15" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="4" x="1.5" y="-15" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="4" x="-8.5" y="-6" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="4" x="1.5" y="-6" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="4" x="-8.5" y="3" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="4" x="1.5" y="3" fill="#fff" stroke="none" rx="1.5" />
        <Path fill="#6a3db8" d="M-6 31V18a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v13Z" />
      </G>
      <G strokeWidth="2.3" transform="matrix(.88 0 0 .88 86 69)">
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
      <G transform="translate(130 73)">
        <Rect width="26" height="44" x="-13" y="-22" fill="#fff" rx="4" />
        <Rect width="7" height="4" x="-7" y="-15" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Rect width="7" height="4" y="-15" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="4" x="-7" y="-6" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Rect width="7" height="4" y="-6" fill="#ddc6f9" stroke="none" rx="1.5" />
        <Path fill="#6a3db8" d="M-6 22V9a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v13Z" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M20 17q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path fill="#6a3db8" stroke="none" d="M138 23q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
