// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * White card badge with the letters M and C drawn as filled shapes, so no font is involved. The
 * half-unit inset of the 33 by 23 frame leaves room for its default stroke of 1, whose outer edge
 * then lands exactly on the 34 by 24 box without being clipped.
 */
export default picture(
  { width: 34, height: 24, viewBox: '0 0 34 24' },
  <>
    <Rect width="33" height="23" x=".5" y=".5" fill="#fff" stroke="#d9dce0" rx="4" />
    <Path
      fill="#a16b00"
      d="M10.3 16H8.6V8H11l2 5.6h-.3l2-5.6H17v8h-1.7v-6h.2l-2 5.3H12l-2-5.4h.2zm12 .2q-1.2 0-2.1-.5t-1.4-1.5-.5-2.2.5-2.2 1.4-1.5 2-.5q1.3 0 2.3.6t1.3 1.8l-1.6.6q-.2-.7-.7-1t-1.3-.4-1.2.3-.7.9T20 12t.3 1.4.7.9 1.2.3 1.3-.4.8-1l1.5.6q-.4 1-1.4 1.7t-2.2.7"
    />
  </>,
);
