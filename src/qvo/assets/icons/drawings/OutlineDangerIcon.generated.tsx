// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { solidGlyph } from '../drawing';

/**
 * Filled red octagon with an exclamation mark cut out of it. The mark's dot is traced in the same
 * direction as the octagon's edge, so it depends on the even-odd rule to stay open; with nonzero
 * filling only the bar would remain visible.
 */
export default solidGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#CE1818' },
  <>
    <Path
      fillRule="evenodd"
      d="M8.58 2.25c-.6 0-1.17.24-1.59.66L2.91 6.99c-.42.42-.66 1-.66 1.59v6.84c0 .6.24 1.17.66 1.59l4.08 4.08c.42.42 1 .66 1.59.66h6.84c.6 0 1.17-.24 1.59-.66l4.08-4.08c.42-.42.66-1 .66-1.59V8.58c0-.6-.24-1.17-.66-1.59l-4.08-4.08a2.25 2.25 0 0 0-1.59-.66H8.58ZM12 7.5a.75.75 0 0 1 .75.75v4.5a.75.75 0 0 1-1.5 0v-4.5A.75.75 0 0 1 12 7.5Zm0 9a.75.75 0 1 0 0-1.5.75.75 0 0 0 0 1.5Z"
    />
  </>,
);
