// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M13.5 21V4.5A1.5 1.5 0 0 1 15 3h5.25a1.5 1.5 0 0 1 1.5 1.5V21M16.5 7.5h2.25m-2.25 4.5h2.25m-2.25 4.5h2.25" />
    <Path d="m2.25 13.5 4.9-4.6a1.1 1.1 0 0 1 1.5 0L10.5 10.6M3.75 12.1V21h18M8 21v-4.5" />
  </>,
);
