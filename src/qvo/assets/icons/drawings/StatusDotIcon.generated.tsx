// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { solidGlyph } from '../drawing';

export default solidGlyph(
  { width: 5, height: 5, viewBox: '0 0 5 5', color: '#2C194D' },
  <>
    <Path d="M2.5 0a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5Z" />
  </>,
);
