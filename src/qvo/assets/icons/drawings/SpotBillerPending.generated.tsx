// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a receipt leaning to the left with a clock over its lower right side. The far-off centre
 * in rotate(-6 613.4 -752.3) folds a move into the turn: the receipt's own origin lands at about
 * (82, 60), so changing the angle alone would also shift the receipt. Its 1.7 stroke times the
 * 1.15 scale gives about 1.96, close to the outer 2. The clock follows the receipt so that its
 * white face hides the paper beneath.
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
      <G strokeWidth="1.7" transform="rotate(-6 613.4 -752.3)scale(1.15)">
        <Path
          fill="#fff"
          d="M-27-30a5 5 0 0 1 5-5h44a5 5 0 0 1 5 5v64l-6.7-4.5-6.8 4.5-6.7-4.5L0 34l-6.7-4.5-6.8 4.5-6.7-4.5L-27 34Z"
        />
        <Circle cy="-19" r="9" fill="#ddc6f9" stroke="none" />
        <Path
          strokeWidth="1.8"
          d="M0-24.6v11.2m3-7.8Q2.3-23 0-23q-2.8.1-3 2c0 2.8 6.2 1.2 6.2 4 0 1.2-1.4 2-3.2 2q-2.5 0-3.2-1.8"
        />
        <Path stroke="#d5d1db" strokeWidth="3" d="M-17-3h34m-34 8H7" />
        <Path strokeWidth="3" d="M-17 17h10" />
        <Path stroke="#6a3db8" strokeWidth="3" d="M7 17h10" />
      </G>
      <G transform="translate(116 86)">
        <Circle r="17" fill="#fff" />
        <Path strokeWidth="2.9" d="M0-8.5V0l6 3.6" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M38 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M144 31q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
