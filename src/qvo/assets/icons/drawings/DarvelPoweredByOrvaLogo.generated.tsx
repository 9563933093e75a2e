// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 285, height: 53, viewBox: '0 0 285 53' },
  <>
    <Rect width="285" height="53" rx="7" fill="#EEE2FC" />
    <Circle cx="142.5" cy="26.5" r="13" fill="#DDC6F9" />
  </>,
);
