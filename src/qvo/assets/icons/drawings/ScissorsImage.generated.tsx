// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 185, height: 98, viewBox: '0 0 185 98' },
  <>
    <Rect width="185" height="98" rx="12" fill="#EEE2FC" />
    <Circle cx="92.5" cy="49" r="25" fill="#DDC6F9" />
  </>,
);
