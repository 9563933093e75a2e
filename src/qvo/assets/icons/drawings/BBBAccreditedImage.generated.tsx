// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 98, height: 34, viewBox: '0 0 98 34' },
  <>
    <Rect width="98" height="34" rx="4" fill="#EEE2FC" />
    <Circle cx="49" cy="17" r="9" fill="#DDC6F9" />
  </>,
);
