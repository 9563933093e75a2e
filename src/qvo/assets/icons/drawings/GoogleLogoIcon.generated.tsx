// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 16, height: 16, viewBox: '0 0 16 16' },
  <>
    <Rect width="16" height="16" rx="2" fill="#EEE2FC" />
    <Circle cx="8" cy="8" r="4" fill="#DDC6F9" />
  </>,
);
