// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 330, height: 230, viewBox: '0 0 330 230' },
  <>
    <Rect width="330" height="230" rx="29" fill="#EEE2FC" />
    <Circle cx="165" cy="115" r="58" fill="#DDC6F9" />
  </>,
);
