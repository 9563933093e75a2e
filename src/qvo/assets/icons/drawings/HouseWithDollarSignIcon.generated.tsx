// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="m2.25 12 8.95-8.95a1.13 1.13 0 0 1 1.6 0L21.75 12M4.5 9.75v10.12c0 .63.5 1.13 1.13 1.13h12.74c.63 0 1.13-.5 1.13-1.13V9.75" />
    <Path d="M12 9.25v8.5M14.1 11.3c-.4-.55-1.15-.85-2.1-.85-1.25 0-2.15.6-2.15 1.5 0 2.15 4.3 1 4.3 3.15 0 .9-.95 1.5-2.15 1.5-1 0-1.8-.35-2.2-.95" />
  </>,
);
