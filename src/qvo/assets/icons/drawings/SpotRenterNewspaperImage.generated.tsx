// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a newspaper page on a lilac blob, in a 180 by 120 box. Shapes paint in the order written,
 * so the page covers the blob, and the fold, picture block and text lines cover the page. The page
 * is drawn around its own origin, then moved to 90, 62 and enlarged: its 1.6 stroke times 1.25
 * comes out at 2, the width the outer group sets.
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
      <G strokeWidth="1.6" transform="translate(90 62)scale(1.25)">
        <Rect width="60" height="50" x="-34" y="-24" fill="#fff" rx="4" />
        <Path fill="#ddc6f9" d="M26-10h8v28a8 8 0 0 1-8 8Z" />
        <Rect width="20" height="16" x="-27" y="-17" fill="#ddc6f9" stroke="none" rx="2" />
        <Path stroke="#d5d1db" strokeWidth="3" d="M0-15h19M0-7h19M-27 7h46m-46 8h46" />
      </G>
    </G>
  </>,
);
