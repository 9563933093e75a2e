// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 160, height: 107, viewBox: '0 0 160 107' },
  <>
    <Rect width="160" height="107" rx="13" fill="#EEE2FC" />
    <Circle cx="80" cy="53.5" r="27" fill="#DDC6F9" />
  </>,
);
