// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M13.744 17.736a6 6 0 1 1-7.48-7.48" />
    <Path d="M15 6h1v4" />
    <Path d="m6.134 14.768.866-.5 2 3.464" />
    <Circle cx="16" cy="8" r="6" />
  </>,
);
