// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M3 7.5 7.5 3m0 0L12 7.5M7.5 3v13.5m13.5 0L16.5 21m0 0L12 16.5m4.5 4.5V7.5" />
  </>,
);
