// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 24, height: 24, viewBox: '0 0 24 24' },
  <>
    <Path
      stroke="#01795c"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.5"
      d="M8.25 21v-4.87c0-.63.5-1.13 1.13-1.13h2.24c.63 0 1.13.5 1.13 1.13V21m0 0h4.5V3.55M12.75 21h7.5V10.75M2.25 21h1.5m18 0h-18M2.25 9l4.5-1.64m12-4.36-1.5.55m0 6.2 3 1m1.5.5-1.5-.5M6.75 7.36V3h-3v18m3-13.64 10.5-3.81"
    />
  </>,
);
