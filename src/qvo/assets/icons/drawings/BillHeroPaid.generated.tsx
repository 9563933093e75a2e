// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 24, height: 9, viewBox: '0 0 24 9' },
  <>
    <Rect width="24" height="9" rx="1" fill="#EEE2FC" />
    <Circle cx="12" cy="4.5" r="2" fill="#DDC6F9" />
  </>,
);
