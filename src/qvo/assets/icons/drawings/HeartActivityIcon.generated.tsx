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
      d="M29.9 18.7a4 4 0 0 0-4.1-4q-2.7.1-3.8 2.5-1-2.2-3.8-2.4a4 4 0 0 0-4 4c0 6.2 7.8 10.4 7.8 10.4s7.9-4.2 7.9-10.5"
    />
  </>,
);
