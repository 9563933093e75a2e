// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M12 2v4" />
    <Path d="m16.2 7.8 2.9-2.9" />
    <Path d="M18 12h4" />
    <Path d="m16.2 16.2 2.9 2.9" />
    <Path d="M12 18v4" />
    <Path d="m4.9 19.1 2.9-2.9" />
    <Path d="M2 12h4" />
    <Path d="m4.9 4.9 2.9 2.9" />
  </>,
);
