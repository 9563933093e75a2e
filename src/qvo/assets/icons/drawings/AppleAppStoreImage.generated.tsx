// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 120, height: 40, viewBox: '0 0 120 40' },
  <>
    <Rect width="120" height="40" rx="5" fill="#EEE2FC" />
    <Circle cx="60" cy="20" r="10" fill="#DDC6F9" />
  </>,
);
