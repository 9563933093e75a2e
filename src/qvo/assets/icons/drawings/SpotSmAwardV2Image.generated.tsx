// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 48, height: 48, viewBox: '0 0 48 48' },
  <>
    <Rect width="48" height="48" rx="6" fill="#EEE2FC" />
    <Circle cx="24" cy="24" r="12" fill="#DDC6F9" />
  </>,
);
