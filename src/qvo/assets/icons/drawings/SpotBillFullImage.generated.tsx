// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 72, height: 72, viewBox: '0 0 72 72' },
  <>
    <Rect width="72" height="72" rx="9" fill="#EEE2FC" />
    <Circle cx="36" cy="36" r="18" fill="#DDC6F9" />
  </>,
);
