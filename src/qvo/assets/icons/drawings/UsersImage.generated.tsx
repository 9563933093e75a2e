// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws three people, the middle one in purple, larger and in front. The same head and shoulders
 * are used three times under different transforms, and the middle figure comes last so that it
 * overlaps the other two. Stroke widths offset the scales: 2.9 at .7 and 2.4 at .85 both show as
 * about 2, so a new scale needs a new width.
 */
export default picture(
  { width: 64, height: 48, viewBox: '0 0 64 48' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <G strokeWidth="2.9" transform="matrix(.7 0 0 .7 18 22)">
        <Path fill="#ddc6f9" d="M-22 26C-22 8-12-1 0-1s22 9 22 27Z" />
        <Circle cy="-14" r="12" fill="#ffd789" />
      </G>
      <G strokeWidth="2.9" transform="matrix(.7 0 0 .7 46 22)">
        <Path fill="#ddc6f9" d="M-22 26C-22 8-12-1 0-1s22 9 22 27Z" />
        <Circle cy="-14" r="12" fill="#ffd789" />
      </G>
      <G strokeWidth="2.4" transform="matrix(.85 0 0 .85 32 25)">
        <Path fill="#6a3db8" d="M-22 26C-22 8-12-1 0-1s22 9 22 27Z" />
        <Circle cy="-14" r="12" fill="#ffd789" />
      </G>
    </G>
  </>,
);
