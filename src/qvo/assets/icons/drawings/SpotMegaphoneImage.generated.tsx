// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a megaphone tilted upwards with three gold sound rays. It is built from back to front: the
 * handle first so that its top is tucked under the body, then the purple rear, the white horn, and
 * the lavender rim that covers the horn's wide end. The turn also moves the drawing, bringing its
 * origin to about (84, 60).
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
      <G strokeWidth="1.6" transform="rotate(-10 384.9 -450)scale(1.25)">
        <Path fill="#f1a91b" d="m-10 10 5 17a4 4 0 0 0 4 3h4a3.5 3.5 0 0 0 3.3-4.6L1 9Z" />
        <Path fill="#6a3db8" d="M-26-8h16v20h-16a8 8 0 0 1-8-8V0a8 8 0 0 1 8-8" />
        <Path fill="#fff" d="M-10-8c14-1 26-8 35-16v52c-9-8-21-15-35-16Z" />
        <Rect width="8" height="58" x="22" y="-27" fill="#ddc6f9" rx="4" />
        <Path stroke="#f1a91b" strokeWidth="3" d="m37-12 7-5M39 2h8M37 16l7 5" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M40 93q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
