// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 300, height: 300, viewBox: '0 0 300 300' },
  <>
    <Rect width="300" height="300" rx="38" fill="#EEE2FC" />
    <Circle cx="150" cy="150" r="75" fill="#DDC6F9" />
  </>,
);
