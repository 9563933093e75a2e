// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 24, viewBox: '0 0 40 24' },
  <>
    <Rect width="40" height="24" rx="3" fill="#EEE2FC" />
    <Circle cx="20" cy="12" r="6" fill="#DDC6F9" />
  </>,
);
