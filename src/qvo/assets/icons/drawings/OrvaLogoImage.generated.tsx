// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 31, height: 14, viewBox: '0 0 31 14' },
  <>
    <Rect width="31" height="14" rx="2" fill="#EEE2FC" />
    <Circle cx="15.5" cy="7" r="4" fill="#DDC6F9" />
  </>,
);
