// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { solidGlyph } from '../drawing';

/**
 * Fills an hourglass whose upper half is hollow and lower half solid. The path's second outline
 * lies inside the first, and the evenodd rule turns it into a hole whichever way it is drawn.
 */
export default solidGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path
      fillRule="evenodd"
      d="M6 2.25a.75.75 0 0 0 0 1.5h.75v2.6c0 1.2.47 2.33 1.32 3.18L10.5 12l-2.43 2.47a4.5 4.5 0 0 0-1.32 3.18v2.6H6a.75.75 0 0 0 0 1.5h12a.75.75 0 0 0 0-1.5h-.75v-2.6c0-1.2-.47-2.33-1.32-3.18L13.5 12l2.43-2.47a4.5 4.5 0 0 0 1.32-3.18v-2.6H18a.75.75 0 0 0 0-1.5H6Zm2.25 1.5h7.5v2.6c0 .8-.32 1.56-.88 2.12L12 11.39 9.13 8.47a3 3 0 0 1-.88-2.12v-2.6Z"
    />
  </>,
);
