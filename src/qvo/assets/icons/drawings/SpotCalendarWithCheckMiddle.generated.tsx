// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a calendar page with a large purple tick in its body. The page is plotted around its own
 * origin and placed at (90, 62) at 1.3 times its size, so a 1.5 stroke shows as 1.95. The purple
 * header uses the same 9 unit corner arcs as the page and must keep them to stay inside its
 * rounded top. The two binder strokes come after the header so they remain visible across its
 * edge.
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
      <G strokeWidth="1.5" transform="matrix(1.3 0 0 1.3 90 62)">
        <Rect width="64" height="56" x="-32" y="-25" fill="#fff" rx="9" />
        <Path fill="#6a3db8" d="M-32-10v-6a9 9 0 0 1 9-9h46a9 9 0 0 1 9 9v6Z" />
        <Path strokeWidth="3.5" d="M-15-31v11m30-11v11" />
        <Path stroke="#6a3db8" strokeWidth="5" d="m-11 10.8 7.6 7.6 14.8-16" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M34 27q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#6a3db8" stroke="none" d="M148 87q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path fill="#f1a91b" stroke="none" d="M148 26q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
    </G>
  </>,
);
