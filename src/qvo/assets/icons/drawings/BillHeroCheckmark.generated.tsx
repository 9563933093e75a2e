// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 13, height: 13, viewBox: '0 0 13 13' },
  <>
    <Circle cx="6.5" cy="6.5" r="6.5" fill="#01795c" />
    <Path
      stroke="#fff"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.4"
      d="m3.8 6.7 1.9 1.9 3.6-4"
    />
  </>,
);
