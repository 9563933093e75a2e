// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 100, height: 32, viewBox: '0 0 100 32' },
  <>
    <Rect width="100" height="32" rx="4" fill="#EEE2FC" />
    <Circle cx="50" cy="16" r="8" fill="#DDC6F9" />
  </>,
);
