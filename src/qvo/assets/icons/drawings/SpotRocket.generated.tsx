// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 82, height: 81, viewBox: '0 0 82 81' },
  <>
    <Rect width="82" height="81" rx="10" fill="#EEE2FC" />
    <Circle cx="41" cy="40.5" r="20" fill="#DDC6F9" />
  </>,
);
