// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a clock face with quarter marks and two hands. The dial is centred on its own origin and
 * placed at (90, 62) at 1.5 times its size, so the radius of 28 becomes 42 and the 1.3 stroke
 * 1.95. Both hands are a single path that bends at the origin, and the gold hub is painted after
 * it to cover that bend.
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
      <G strokeWidth="1.3" transform="matrix(1.5 0 0 1.5 90 62)">
        <Circle r="28" fill="#fff" />
        <Circle r="22.5" fill="#eee2fc" stroke="none" />
        <Path stroke="#958ca6" strokeWidth="2.4" d="M0-19v3m0 35v-3M-19 0h3m35 0h-3" />
        <Path strokeWidth="3.4" d="M0-13.4V0l9.5 6.2" />
        <Circle r="2.6" fill="#f1a91b" stroke="none" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M34 25q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#6a3db8" stroke="none" d="M148 89q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path fill="#f1a91b" stroke="none" d="M150 26q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
    </G>
  </>,
);
