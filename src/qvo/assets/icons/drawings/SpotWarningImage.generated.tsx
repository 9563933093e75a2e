// Written by `npm run generate` from the artwork; change that instead.

import { G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws an amber warning triangle with an exclamation mark on a lilac blob, with three purple
 * sparkles. The mark is two strokes 8.5 wide, not a filled shape. Its dot is a line only .2 long
 * that shows as a disc because the outer group gives strokes round caps; with flat caps it would
 * shrink to a thin sliver. Triangle and mark are placed straight in the 180 by 120 box, so their
 * widths are not scaled.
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
      <G strokeWidth=".8">
        <Path
          fill="#f1a91b"
          strokeWidth="1.9"
          d="M80.8 25.6a10.6 10.6 0 0 1 18.4 0L131.4 82a10.6 10.6 0 0 1-9.2 15.7H57.8A10.6 10.6 0 0 1 48.6 82Z"
        />
        <Path strokeWidth="8.5" d="M90 43.2v20m0 16.2v.2" />
      </G>
      <Path fill="#6a3db8" stroke="none" d="M36 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M148 25q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path fill="#6a3db8" stroke="none" d="M142 94q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
    </G>
  </>,
);
