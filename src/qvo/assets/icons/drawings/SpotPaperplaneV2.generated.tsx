// Written by `npm run generate` from the artwork; change that instead.

import { G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a paper plane flying between two clouds. Its three facets meet at the nose (140.5, 22.8),
 * and the lavender fold also shares (80.5, 69) with the upper wing and (94.3, 72.8) with the lower
 * one; moving one of these points in a single path would open a gap. The right cloud repeats the
 * left one's outline at about .82 of its size with the radii rewritten, so both keep the same
 * inherited stroke of 2.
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
      <Path
        fill="#fff"
        d="M24.2 94.8a8.8 8.8 0 0 1 0-17.6 12.1 12.1 0 0 1 22-5.5 9.9 9.9 0 0 1 16.5 7.7 7.7 7.7 0 0 1 1.1 15.4Z"
      />
      <Path
        fill="#fff"
        d="M123.8 101.2a7.2 7.2 0 0 1 0-14.4 9.9 9.9 0 0 1 18-4.5 8.1 8.1 0 0 1 13.5 6.3 6.3 6.3 0 0 1 .9 12.6Z"
      />
      <Path fill="#fff" d="M140.5 22.8 53 49.6c-2.5.8-2.7 4-.5 5.3l28 14.1Z" />
      <Path fill="#fff" d="m140.5 22.8-31.9 68c-1.2 2.5-4.7 2.5-5.8 0l-8.5-18Z" />
      <Path fill="#ddc6f9" d="M140.5 22.8 80.5 69l3.3 20.8C84 92.3 87 93 88.6 91l5.7-18.2Z" />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M44 23q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#6a3db8" stroke="none" d="M152 61q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path fill="#f1a91b" stroke="none" d="M70 16q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
    </G>
  </>,
);
