// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 345, height: 160, viewBox: '0 0 345 160' },
  <>
    <Rect width="345" height="160" rx="20" fill="#EEE2FC" />
    <Circle cx="172.5" cy="80" r="40" fill="#DDC6F9" />
  </>,
);
