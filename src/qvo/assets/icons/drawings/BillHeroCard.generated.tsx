// Written by `npm run generate` from the artwork; change that instead.

import { Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 168, height: 61, viewBox: '0 0 168 61' },
  <>
    <Rect
      width="166.5"
      height="59.5"
      x=".8"
      y=".8"
      fill="#fff"
      stroke="#ddc6f9"
      strokeWidth="1.5"
      rx="12"
    />
    <Rect width="40" height="7" x="56" y="33" fill="#fff" rx="3.5" />
  </>,
);
