// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 73, height: 90, viewBox: '0 0 73 90' },
  <>
    <Rect width="73" height="90" rx="9" fill="#EEE2FC" />
    <Circle cx="36.5" cy="45" r="18" fill="#DDC6F9" />
  </>,
);
