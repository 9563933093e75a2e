// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a phone with two circling arrows on its screen and four stars around it. The arrows are
 * two arcs of radius 10 plus two corner-shaped heads, each pair roughly a half turn of itself
 * about (0, 2), so both halves have to be edited together. Their group resets colour and width for
 * both paths, and the width of 3.6 shows as 3.6 * 1.9 = 6.84. They come after the white screen,
 * which would otherwise cover them.
 */
export default picture(
  { width: 240, height: 180, viewBox: '0 0 240 180' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M28 103.9c-1.8-49.5 38.6-79.2 92-74.6 57 0 96.6 27.7 92 69.3-3.7 41-41.4 62.7-93.8 61.4-53.4 0-87.4-19.8-90.2-56.1"
      />
      <G strokeWidth="1.1" transform="matrix(1.9 0 0 1.9 120 90)">
        <Rect width="42" height="78" x="-21" y="-39" fill="#2c194d" rx="9" />
        <Rect width="35" height="70" x="-17.5" y="-35" fill="#fff" stroke="none" rx="6" />
        <Rect width="12" height="4.5" x="-6" y="-35" fill="#2c194d" stroke="none" rx="2" />
        <G stroke="#6a3db8" strokeWidth="3.6">
          <Path d="M-9.5-1.2A10 10 0 0 1 8-5.2M9.5 5.1A10 10 0 0 1-8 9.3" />
          <Path d="M9-11.6v6.8H2M-9 15.7V8.8h6.8" />
        </G>
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M40 46q1.6 8.4 10 10-8.4 1.6-10 10-1.6-8.4-10-10 8.4-1.6 10-10"
      />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M204 53q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M196 130q1.3 6.7 8 8-6.7 1.3-8 8-1.3-6.7-8-8 6.7-1.3 8-8"
      />
      <Path fill="#6a3db8" stroke="none" d="M52 132q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
    </G>
  </>,
);
