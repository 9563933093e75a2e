// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 300, height: 200, viewBox: '0 0 300 200' },
  <>
    <Rect width="300" height="200" rx="25" fill="#EEE2FC" />
    <Circle cx="150" cy="100" r="50" fill="#DDC6F9" />
  </>,
);
