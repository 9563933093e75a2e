// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws the upper part of a phone whose dark and white shapes both run to the bottom of the
 * viewBox. The white screen must follow the dark body, leaving a 6-unit bezel at each side.
 */
export default picture(
  { width: 195, height: 119, viewBox: '0 0 195 119' },
  <>
    <G strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path fill="#2c194d" d="M1 119V19C1 9 9 1 19 1h157c10 0 18 8 18 18v100Z" />
      <Path fill="#fff" d="M7 119V20c0-7 6-13 13-13h155c7 0 13 6 13 13v99Z" />
      <Rect width="51" height="10" x="72" y="7" fill="#2c194d" rx="5" />
      <Rect width="44" height="5" x="22" y="25" fill="#d5d1db" rx="2.5" />
      <Rect width="22" height="5" x="150" y="25" fill="#ddc6f9" rx="2.5" />
    </G>
  </>,
);
