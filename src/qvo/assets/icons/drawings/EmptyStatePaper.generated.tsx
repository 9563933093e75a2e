// Written by `npm run generate` from the artwork; change that instead.

import { G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws two overlapping paper sheets on a pale blob, with a small four-pointed star in each upper
 * corner. Shapes paint in source order, so the white front sheet hides part of the back one and
 * has to come after that sheet's fold and grey text lines. The outer group hands down a dark,
 * round-ended stroke of width 2. The blob and stars opt out with stroke none, and the text lines
 * swap in grey at width 3.
 */
export default picture(
  { width: 120, height: 100, viewBox: '0 0 120 100' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M8 60C7 30 29.8 12 60 14.8c32.2 0 54.6 16.8 52 42-2 24.8-23.4 38-53 37.2C28.8 94 9.6 82 8 60"
      />
      <Path
        fill="#fff"
        d="M21 22.8a5 5 0 0 1 4.2-5.7l26.7-3.7 20.4 15.3L79 77.2a5 5 0 0 1-4.3 5.7l-39.6 5.5a5 5 0 0 1-5.6-4.2Z"
      />
      <Path fill="#ddc6f9" d="m52 13.4 1.7 12.8a5 5 0 0 0 5.7 4.3l12.9-1.8Z" />
      <Path
        stroke="#d5d1db"
        strokeWidth="3"
        d="m32.4 32.3 11.8-1.7M34 44.2 63.7 40M35.3 53 65 49M36.5 62l17.9-2.4"
      />
      <Path
        fill="#fff"
        d="M48.4 16.6a5 5 0 0 1 5.5-4.5L80.7 15l16 19.8-5 48.7A5 5 0 0 1 86 88l-39.8-4.2a5 5 0 0 1-4.4-5.5Z"
      />
      <Path fill="#ddc6f9" d="m80.7 15-1.3 12.9a5 5 0 0 0 4.4 5.5l13 1.3Z" />
      <Path
        stroke="#d5d1db"
        strokeWidth="3"
        d="m57.2 28.5 12 1.3M55.8 40.5l29.9 3.1M55 49.4l29.8 3.2M54 58.4l18 1.9"
      />
      <Path fill="#f1a91b" stroke="none" d="M14 21q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M106 25.5q.7 3.8 4.5 4.5-3.8.7-4.5 4.5-.7-3.8-4.5-4.5 3.8-.7 4.5-4.5"
      />
    </G>
  </>,
);
