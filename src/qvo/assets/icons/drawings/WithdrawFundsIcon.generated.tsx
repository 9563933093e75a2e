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
      d="M14.1 26v2a2 2 0 0 0 2 1.9h11.8a2 2 0 0 0 2-2v-2M18 18.1l3.9-4m0 0 4 4m-4-4V26"
    />
  </>,
);
