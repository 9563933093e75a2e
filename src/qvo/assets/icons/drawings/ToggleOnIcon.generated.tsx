// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { solidGlyph } from '../drawing';

export default solidGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#716B83' },
  <>
    <Path
      fillRule="evenodd"
      d="M7.5 5.25a6.75 6.75 0 0 0 0 13.5h9a6.75 6.75 0 0 0 0-13.5h-9Zm9 2.5a4.25 4.25 0 1 1 0 8.5 4.25 4.25 0 0 1 0-8.5Z"
    />
  </>,
);
