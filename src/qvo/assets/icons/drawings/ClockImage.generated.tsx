// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a large clock with a small house overlapping its lower right edge, in front of a purple
 * blob. Each object has its own origin and scale, and the stroke widths compensate: 1.4 times 1.45
 * and 2.9 times 0.7 both give 2.03, close to the outer group's 2. Paint order matters here. The
 * house follows the clock so that it stands in front, the roof follows the chimney to cover its
 * foot, and the orange hub follows the hands to cover their joint. The sparkles are placed
 * directly in viewBox coordinates.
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
      <G strokeWidth="1.4" transform="translate(78 60)scale(1.45)">
        <Circle r="28" fill="#fff" />
        <Circle r="22.5" fill="#eee2fc" stroke="none" />
        <Path stroke="#958ca6" strokeWidth="2.4" d="M0-19v3m0 35v-3M-19 0h3m35 0h-3" />
        <Path strokeWidth="3.4" d="M0-13.4V0l9.5 6.2" />
        <Circle r="2.6" fill="#f1a91b" stroke="none" />
      </G>
      <G strokeWidth="2.9" transform="matrix(.7 0 0 .7 132 82)">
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
      <Path fill="#f1a91b" stroke="none" d="M30 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M150 31q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
