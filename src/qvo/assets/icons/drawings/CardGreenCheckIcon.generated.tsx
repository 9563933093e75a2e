// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#01795C' },
  <>
    <Path d="M10.5 18.75h-6a2.25 2.25 0 0 1-2.25-2.25V6.75A2.25 2.25 0 0 1 4.5 4.5h15a2.25 2.25 0 0 1 2.25 2.25v4.5M2.25 9h19.5M6 14.25h3" />
    <Path d="m13.5 18 2.25 2.25 4.5-5.25" />
  </>,
);
