// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 28, height: 28, viewBox: '0 0 28 28' },
  <>
    <Rect width="28" height="28" rx="4" fill="#EEE2FC" />
    <Circle cx="14" cy="14" r="7" fill="#DDC6F9" />
  </>,
);
