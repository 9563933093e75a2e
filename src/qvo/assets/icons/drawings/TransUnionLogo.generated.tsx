// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 120, height: 32, viewBox: '0 0 120 32' },
  <>
    <Rect width="120" height="32" rx="4" fill="#EEE2FC" />
    <Circle cx="60" cy="16" r="8" fill="#DDC6F9" />
  </>,
);
