// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 168, height: 61, viewBox: '0 0 168 61' },
  <>
    <Rect width="168" height="61" rx="8" fill="#EEE2FC" />
    <Circle cx="84" cy="30.5" r="15" fill="#DDC6F9" />
  </>,
);
