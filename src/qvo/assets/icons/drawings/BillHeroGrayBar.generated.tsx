// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 73, height: 7, viewBox: '0 0 73 7' },
  <>
    <Rect width="73" height="7" rx="1" fill="#EEE2FC" />
    <Circle cx="36.5" cy="3.5" r="2" fill="#DDC6F9" />
  </>,
);
