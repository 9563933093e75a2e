// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Rect width="40" height="40" rx="5" fill="#EEE2FC" />
    <Circle cx="20" cy="20" r="10" fill="#DDC6F9" />
  </>,
);
