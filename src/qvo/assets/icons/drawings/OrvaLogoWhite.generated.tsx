// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 122, height: 56, viewBox: '0 0 122 56' },
  <>
    <Rect width="122" height="56" rx="7" fill="#EEE2FC" />
    <Circle cx="61" cy="28" r="14" fill="#DDC6F9" />
  </>,
);
