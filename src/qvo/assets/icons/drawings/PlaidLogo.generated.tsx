// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 23, height: 23, viewBox: '0 0 23 23' },
  <>
    <Rect width="23" height="23" rx="3" fill="#EEE2FC" />
    <Circle cx="11.5" cy="11.5" r="6" fill="#DDC6F9" />
  </>,
);
