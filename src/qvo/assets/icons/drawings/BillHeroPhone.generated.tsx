// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 195, height: 119, viewBox: '0 0 195 119' },
  <>
    <Rect width="195" height="119" rx="15" fill="#EEE2FC" />
    <Circle cx="97.5" cy="59.5" r="30" fill="#DDC6F9" />
  </>,
);
