// Written by `npm run generate` from the artwork; change that instead.

import { Circle } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 22, height: 22, viewBox: '0 0 22 22' },
  <>
    <Circle cx="11" cy="11" r="10" stroke="#1d1d1d" strokeWidth="1.5" />
    <Circle cx="11" cy="11" r="5.5" fill="#1d1d1d" />
  </>,
);
