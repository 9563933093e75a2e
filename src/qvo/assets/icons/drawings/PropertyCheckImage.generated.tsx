// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws an apartment building with a green tick badge over its lower right corner. The building is
 * scaled by 1.2 around (82, 60), so its right edge lies at 82 + 22 × 1.2 = 108.4; the badge starts
 * at 116 - 16 = 100 and must be painted later to cover that overlap. The building's stroke of 1.7
 * becomes about 2 after scaling, matching the unscaled badge. Window rows step by 13, a height of
 * 8 plus a gap of 5. A fifth row would start at y 20 and end at 28, running into the door, whose
 * top is at 24.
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
      <G strokeWidth="1.7" transform="matrix(1.2 0 0 1.2 82 60)">
        <Rect width="44" height="78" x="-22" y="-39" fill="#ddc6f9" rx="4" />
        <Rect width="7" height="8" x="-14.2" y="-32" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="-3.5" y="-32" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="7.2" y="-32" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="-14.2" y="-19" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="-3.5" y="-19" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="7.2" y="-19" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="-14.2" y="-6" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="-3.5" y="-6" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="7.2" y="-6" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="-14.2" y="7" fill="#ffd789" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="-3.5" y="7" fill="#fff" stroke="none" rx="1.5" />
        <Rect width="7" height="8" x="7.2" y="7" fill="#fff" stroke="none" rx="1.5" />
        <Path fill="#6a3db8" d="M-6 39V26a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v13Z" />
      </G>
      <G transform="translate(116 94)">
        <Circle r="16" fill="#01795c" />
        <Path stroke="#fff" strokeWidth="3.7" d="m-7.2.5 5 5L7.5-5" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M34 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M142 33q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
