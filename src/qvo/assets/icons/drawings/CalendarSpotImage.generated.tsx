// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a calendar page with one highlighted day, in front of a purple blob with two sparkles. The
 * page is centred on its own origin and then scaled by 1.05, which brings its 1.9 stroke to about
 * 2. The header's top corners repeat the page's radius of 9, so a change to one needs the other.
 * Day cells are 9 wide and start 13 apart, from x=-24 to a right edge of 24, which keeps the grid
 * centred; they switch off the inherited stroke. The sparkles use plain viewBox coordinates,
 * outside that transform.
 */
export default picture(
  { width: 100, height: 100, viewBox: '0 0 100 100' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M6 58.7c-.9-28.5 18.5-45.6 44-43 27.3 0 46.2 16 44 40-1.8 23.5-19.8 36-44.9 35.3C23.6 91 7.3 79.6 6 58.7"
      />
      <G strokeWidth="1.9" transform="translate(50 52)scale(1.05)">
        <Rect width="64" height="56" x="-32" y="-25" fill="#fff" rx="9" />
        <Path fill="#6a3db8" d="M-32-10v-6a9 9 0 0 1 9-9h46a9 9 0 0 1 9 9v6Z" />
        <Path strokeWidth="3.5" d="M-15-31v11m30-11v11" />
        <Rect width="9" height="9" x="-24" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-11" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="2" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="15" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-24" y="10" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-11" y="10" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="2" y="10" fill="#f1a91b" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="15" y="10" fill="#edebf1" stroke="none" rx="2.5" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M13 17q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M88 81.5q.7 3.8 4.5 4.5-3.8.7-4.5 4.5-.7-3.8-4.5-4.5 3.8-.7 4.5-4.5"
      />
    </G>
  </>,
);
