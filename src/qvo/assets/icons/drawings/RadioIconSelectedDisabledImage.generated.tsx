// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 22, height: 22, viewBox: '0 0 22 22' },
  <>
    <Rect width="22" height="22" rx="3" fill="#EEE2FC" />
    <Circle cx="11" cy="11" r="6" fill="#DDC6F9" />
  </>,
);
