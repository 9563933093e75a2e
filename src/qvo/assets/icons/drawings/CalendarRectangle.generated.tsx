// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M3 5.25h18v15H3zM3 9.75h18M7.5 3v4.5m9-4.5v4.5" />
    <Path d="M7.5 13.5h3v3h-3z" />
  </>,
);
