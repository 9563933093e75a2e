// Written by `npm run generate` from the artwork; change that instead.

import { G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a paper plane between two clouds on a lilac blob, painted back to front in the order
 * written. The outer group hands down a rounded dark outline of width 2, and flat shapes opt out
 * with stroke none. The three faces of the plane share the nose point (141.4, 19.1), so moving the
 * nose means changing all three paths. The clouds are one outline drawn twice, the second shifted
 * by 106 and 8.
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
      <Path fill="#fff" d="M22 96a8 8 0 0 1 0-16 11 11 0 0 1 20-5 9 9 0 0 1 15 7 7 7 0 0 1 1 14Z" />
      <Path
        fill="#fff"
        d="M128 104a8 8 0 0 1 0-16 11 11 0 0 1 20-5 9 9 0 0 1 15 7 7 7 0 0 1 1 14Z"
      />
      <Path fill="#fff" d="M141.4 19.1 49.2 54.7a3 3 0 0 0-.2 5.7l31.3 13Z" />
      <Path fill="#fff" d="m141.4 19.1-29.2 75.7c-1.1 2.8-5 3-6.3.4L95.4 76.5Z" />
      <Path fill="#ddc6f9" d="M141.4 19.1 80.3 73.5l5 22c.6 2.8 3.8 3.3 5.4 1l4.7-20Z" />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M40 21q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#6a3db8" stroke="none" d="M154 39q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
