// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M9.25 4.5h-4A1.5 1.5 0 0 0 3.75 6v12a1.5 1.5 0 0 0 1.5 1.5h4M14.75 4.5h4a1.5 1.5 0 0 1 1.5 1.5v12a1.5 1.5 0 0 1-1.5 1.5h-4M12 3v2.25m0 3v2.25m0 3v2.25m0 3V21" />
  </>,
);
