// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { solidGlyph } from '../drawing';

export default solidGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path
      fillRule="evenodd"
      d="M7.5 6a4.5 4.5 0 1 1 9 0 4.5 4.5 0 0 1-9 0ZM3.751 20.105a8.25 8.25 0 0 1 16.498 0 .75.75 0 0 1-.437.695A18.683 18.683 0 0 1 12 22.5c-2.786 0-5.433-.608-7.812-1.7a.75.75 0 0 1-.437-.695Z"
    />
  </>,
);
