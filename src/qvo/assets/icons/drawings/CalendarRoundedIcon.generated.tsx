// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M7.75 2.75v2.5m8.5-2.5v2.5M3 9.75h18" />
    <Path d="M7.5 4.5h9A4.5 4.5 0 0 1 21 9v7.5a4.5 4.5 0 0 1-4.5 4.5h-9A4.5 4.5 0 0 1 3 16.5V9a4.5 4.5 0 0 1 4.5-4.5Z" />
  </>,
);
