// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M8 2v3" />
    <Path d="M16 2v3" />
    <Rect x="3" y="3" width="18" height="18" rx="2" />
    <Path d="M3 9h18" />
    <Path d="m9 15 2 2 4-4" />
  </>,
);
