// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 13, height: 13, viewBox: '0 0 13 13' },
  <>
    <Rect width="13" height="13" rx="2" fill="#EEE2FC" />
    <Circle cx="6.5" cy="6.5" r="3" fill="#DDC6F9" />
  </>,
);
