// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a flame on a pale red disc. Neither flame path is closed; their ends stop a fraction of a
 * unit from their starts, and the 1.3 stroke covers the gap.
 */
export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#fae8e8" />
    <G stroke="#ce1818" strokeLinecap="round" strokeLinejoin="round" strokeWidth="1.3">
      <Path d="M23 14a7.2 7.2 0 0 1-3 14 7.2 7.2 0 0 1-5.2-12.2 7 7 0 0 0 2.6 2.2 8 8 0 0 1 3-6 7 7 0 0 0 2.5 2.2" />
      <Path d="M20 25.3a3.3 3.3 0 0 0 .4-6.6 5 5 0 0 0-1.7 3.1L17 21a3.3 3.3 0 0 0 3.1 4.4" />
    </G>
  </>,
);
