// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 44, height: 44, viewBox: '0 0 44 44' },
  <>
    <Rect width="44" height="44" rx="6" fill="#EEE2FC" />
    <Circle cx="22" cy="22" r="11" fill="#DDC6F9" />
  </>,
);
