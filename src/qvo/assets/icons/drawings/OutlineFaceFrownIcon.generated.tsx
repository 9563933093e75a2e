// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { outlineGlyph } from '../drawing';

/**
 * One path holds the whole face: a circle of radius 9 around (12, 12), two small eyes and the
 * mouth. Because y grows downwards, a mouth running from y 16.318 up to 15 and back to 16.318
 * reads as a frown.
 */
export default outlineGlyph(
  { width: 24, height: 24, viewBox: '0 0 24 24', color: '#2C194D' },
  <>
    <Path d="M15.182 16.318A4.486 4.486 0 0 0 12.016 15a4.486 4.486 0 0 0-3.198 1.318M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0ZM9.75 9.75c0 .414-.168.75-.375.75S9 10.164 9 9.75 9.168 9 9.375 9s.375.336.375.75Zm-.375 0h.008v.015h-.008V9.75Zm5.625 0c0 .414-.168.75-.375.75s-.375-.336-.375-.75.168-.75.375-.75.375.336.375.75Zm-.375 0h.008v.015h-.008V9.75Z" />
  </>,
);
