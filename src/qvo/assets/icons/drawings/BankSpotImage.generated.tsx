// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * The view box is cropped to 130 by 106, so at the default size the art is enlarged by 120 / 106,
 * about 1.13, and centered with some 16 units free on either side. The building is drawn around
 * its own origin and then moved to (90, 60). Its stroke of 1.6 grows with the scale of 1.25 to 2,
 * the same as the outer group's, so a new scale needs a new stroke width.
 */
export default picture(
  { width: 180, height: 120, viewBox: '25 8 130 106' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M26 68.6c-1.3-33 26.9-52.8 64-49.7 39.7 0 67.2 18.5 64 46.2-2.6 27.3-28.8 41.8-65.3 40.9C51.6 106 28 92.8 26 68.6"
      />
      <G strokeWidth="1.6" transform="translate(90 60)scale(1.25)">
        <Path fill="#6a3db8" d="m-34-10 31.5-19a5 5 0 0 1 5 0L34-10Z" />
        <Rect width="68" height="7" x="-34" y="-11" fill="#fff" rx="2" />
        <Circle cy="-18.5" r="3.6" fill="#ffd789" />
        <Rect width="8" height="24" x="-28" y="-4" fill="#fff" rx="1.5" />
        <Rect width="8" height="24" x="-12" y="-4" fill="#fff" rx="1.5" />
        <Rect width="8" height="24" x="4" y="-4" fill="#fff" rx="1.5" />
        <Rect width="8" height="24" x="20" y="-4" fill="#fff" rx="1.5" />
        <Rect width="64" height="6" x="-32" y="20" fill="#ddc6f9" rx="2" />
        <Rect width="72" height="6" x="-36" y="26" fill="#fff" rx="2" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M42 21q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#6a3db8" stroke="none" d="M140 23q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
