// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 96, height: 96, viewBox: '0 0 96 96' },
  <>
    <Rect width="96" height="96" rx="12" fill="#EEE2FC" />
    <Circle cx="48" cy="48" r="24" fill="#DDC6F9" />
  </>,
);
