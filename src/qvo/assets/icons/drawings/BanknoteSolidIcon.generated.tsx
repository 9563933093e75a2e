// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { solidGlyph } from '../drawing';

/**
 * With `evenodd` the inner outlines of the large shape become holes whichever way they run. The
 * first Path, a disc of radius 2.25, sits in the middle hole of radius 3.75, which leaves a ring
 * 1.5 wide around it.
 */
export default solidGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M12 7.5a2.25 2.25 0 1 0 0 4.5 2.25 2.25 0 0 0 0-4.5Z" />
    <Path
      fillRule="evenodd"
      d="M1.5 4.875C1.5 3.839 2.34 3 3.375 3h17.25c1.035 0 1.875.84 1.875 1.875v9.75c0 1.036-.84 1.875-1.875 1.875H3.375A1.875 1.875 0 0 1 1.5 14.625v-9.75ZM8.25 9.75a3.75 3.75 0 1 1 7.5 0 3.75 3.75 0 0 1-7.5 0ZM18.75 9a.75.75 0 0 0-.75.75v.008c0 .414.336.75.75.75h.008a.75.75 0 0 0 .75-.75V9.75a.75.75 0 0 0-.75-.75h-.008ZM4.5 9.75A.75.75 0 0 1 5.25 9h.008a.75.75 0 0 1 .75.75v.008a.75.75 0 0 1-.75.75H5.25a.75.75 0 0 1-.75-.75V9.75Z"
    />
    <Path d="M2.25 18a.75.75 0 0 0 0 1.5c5.4 0 10.63.722 15.6 2.075 1.19.324 2.4-.558 2.4-1.82V18.75a.75.75 0 0 0-.75-.75H2.25Z" />
  </>,
);
