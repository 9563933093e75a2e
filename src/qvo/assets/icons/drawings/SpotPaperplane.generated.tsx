// Written by `npm run generate` from the artwork; change that instead.

import { G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a paper plane climbing to the right with a dotted trail behind it. Three facets make up
 * the plane, and they share the nose at (136.8, 26), so that point has to change in each of them
 * together. The trail looks dotted because its dashes are 1 long with gaps of 6 and inherit round
 * caps.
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
      <Path fill="#fff" d="m136.8 26-84 25.8c-2.4.7-2.6 3.8-.5 5l26.9 13.6Z" />
      <Path fill="#fff" d="m136.8 26-30.6 65.3c-1.2 2.4-4.6 2.4-5.6 0L92.4 74Z" />
      <Path fill="#ddc6f9" d="M136.8 26 79.2 70.4l3.1 20c.4 2.3 3.1 3 4.7 1.1L92.4 74Z" />
      <Path stroke="#6a3db8" strokeDasharray="1 6" strokeWidth="2.2" d="M16 104c20 6 36-2 46-18" />
      <Path fill="#f1a91b" stroke="none" d="M38 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M150 79q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
