// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws two crossed keys, lavender behind and gold in front. Both use the same outline, turned -28
 * and 18 degrees, with their origins landing at about (102, 60) and (80, 60), so the round heads
 * overlap while the blades spread apart. In each key the head follows the shank to cover its top
 * edge, and the hole is a white disc, not a real opening.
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
      <G strokeWidth="1.7" transform="rotate(-28 171.3 -174.5)scale(1.15)">
        <Path fill="#ddc6f9" d="M-3.5 6.5h7v26l-3.5 4-3.5-4V29l4-3-4-3.2v-3.2l4-3-4-3Z" />
        <Circle cy="-7" r="14" fill="#ddc6f9" />
        <Circle cy="-11" r="4.2" fill="#fff" />
      </G>
      <G strokeWidth="1.7" transform="rotate(18 -149.4 282.6)scale(1.15)">
        <Path fill="#ffd789" d="M-3.5 6.5h7v26l-3.5 4-3.5-4V29l4-3-4-3.2v-3.2l4-3-4-3Z" />
        <Circle cy="-7" r="14" fill="#ffd789" />
        <Circle cy="-11" r="4.2" fill="#fff" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M36 26q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M146 85q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
