// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0Z" />
    <Path d="M9.75 10a2.25 2.25 0 0 1 4.5.1c0 1.9-4.5 3.4-4.5 5.9h4.5" />
  </>,
);
