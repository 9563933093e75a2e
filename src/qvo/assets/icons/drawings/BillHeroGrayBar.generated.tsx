// Written by `npm run generate` from the artwork; change that instead.

import { Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 73, height: 7, viewBox: '0 0 73 7' },
  <>
    <Rect width="73" height="7" fill="#d5d1db" rx="3.5" />
  </>,
);
