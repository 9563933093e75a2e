// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a closed envelope with a heart above it and a dollar coin at each upper corner. The flap
 * is painted after the envelope's seam lines so that it hides their inner ends, and the heart and
 * coins come later still because they overlap the envelope. The coins have radii of 11 and 9, and
 * each has its own dollar path instead of one scaled copy, which keeps both signs at the same 1.8
 * stroke. The envelope does use a scale, so its 1.7 stroke is chosen to show as about 1.96. Both
 * heart paths override their group's 2.7 stroke.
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
      <G strokeWidth="1.7" transform="translate(90 72)scale(1.15)">
        <Rect width="68" height="46" x="-34" y="-23" fill="#fff" rx="6" />
        <Path d="M-32 19-9 0m41 19L9 0" />
        <Path
          fill="#ddc6f9"
          d="M-33-19c0-2.5 2.3-4 5-4h56c2.7 0 5 1.5 5 4L4 4.5a6.5 6.5 0 0 1-8 0Z"
        />
      </G>
      <G strokeWidth="2.7">
        <Path
          fill="#e27474"
          strokeWidth="2"
          d="M90 63.3C83.3 58 69.8 49 69.8 38.9c0-6.4 4.5-10.5 10-10.5 4.6 0 8.3 2.6 10.2 6.4 2-3.8 5.6-6.4 10.1-6.4 5.7 0 10.2 4.1 10.2 10.5C110.3 49 96.8 58 90 63.3"
        />
        <Path stroke="#fff" strokeWidth="2.3" d="M75.4 39.3c0-3 1.7-5.3 4.5-5.7" />
      </G>
      <G transform="translate(134 40)">
        <Circle r="11" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-7.3-1.1A7 7 0 0 1-1-7.3" />
        <Path
          strokeWidth="1.8"
          d="M0-5.7V5.7m3-8Q2.4-4 0-4q-2.8 0-3 2C-3 .8 3.1-.8 3.1 2Q3 4 0 4.1q-2.5 0-3.2-1.8"
        />
      </G>
      <G transform="translate(46 42)">
        <Circle r="9" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-6-.9a6 6 0 0 1 5.1-5" />
        <Path
          strokeWidth="1.8"
          d="M0-4.6v9.2m2.5-6.5Q1.8-3.3 0-3.3q-2.4 0-2.5 1.7c0 2.3 5.1 1 5.1 3.2Q2.5 3.3 0 3.4q-2 0-2.6-1.5"
        />
      </G>
      <Path fill="#6a3db8" stroke="none" d="M30 71q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path fill="#f1a91b" stroke="none" d="M152 72q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
    </G>
  </>,
);
