// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 180, height: 120, viewBox: '0 0 180 120' },
  <>
    <Rect width="180" height="120" rx="15" fill="#EEE2FC" />
    <Circle cx="90" cy="60" r="30" fill="#DDC6F9" />
  </>,
);
