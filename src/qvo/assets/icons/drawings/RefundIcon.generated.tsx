// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 44, height: 44, viewBox: '0 0 44 44' },
  <>
    <Circle cx="22" cy="22" r="22" fill="#eee2fc" />
    <Path
      stroke="#564771"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.3"
      d="M18.7 20H23a2.3 2.3 0 0 1 0 4.6h-1M18.7 20l2-2m-2 2 2 2m7.9-6.3v14.8l-3.3-1.3-3.3 1.3-3.3-1.3-3.3 1.3V15.7a2 2 0 0 1 1.7-2 42 42 0 0 1 9.8 0 2 2 0 0 1 1.7 2"
    />
  </>,
);
