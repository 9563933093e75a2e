// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 110, height: 102, viewBox: '0 0 110 102' },
  <>
    <Rect width="110" height="102" rx="13" fill="#EEE2FC" />
    <Circle cx="55" cy="51" r="26" fill="#DDC6F9" />
  </>,
);
