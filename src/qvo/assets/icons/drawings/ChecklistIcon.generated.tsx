// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M13 5h8" />
    <Path d="M13 12h8" />
    <Path d="M13 19h8" />
    <Path d="m3 17 2 2 4-4" />
    <Path d="m3 7 2 2 4-4" />
  </>,
);
