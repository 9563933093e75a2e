// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M7.5 21 3 16.5m0 0L7.5 12M3 16.5h13.5m0-13.5L21 7.5m0 0L16.5 12M21 7.5H7.5" />
  </>,
);
