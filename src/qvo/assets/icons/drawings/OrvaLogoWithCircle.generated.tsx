// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 64, height: 64, viewBox: '0 0 64 64' },
  <>
    <Rect width="64" height="64" rx="8" fill="#EEE2FC" />
    <Circle cx="32" cy="32" r="16" fill="#DDC6F9" />
  </>,
);
