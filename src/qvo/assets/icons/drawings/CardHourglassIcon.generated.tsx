// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M10.5 18.75h-6a2.25 2.25 0 0 1-2.25-2.25V6.75A2.25 2.25 0 0 1 4.5 4.5h15a2.25 2.25 0 0 1 2.25 2.25v4.5M2.25 9h19.5M6 14.25h3" />
    <Path d="M14.25 14.25h6M14.25 21h6M15 14.25c0 2.1 4.5 3.5 4.5 6.75M19.5 14.25c0 2.1-4.5 3.5-4.5 6.75" />
  </>,
);
