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
      strokeWidth="1.4"
      d="M14.4 30.3h15.2M15 13.8h14m-13 0v16.5m12.3-16.5v16.5m-9-13.1h1.4m-1.3 2.7h1.3m-1.3 2.8h1.3m2.8-5.5h1.4m-1.4 2.7h1.4m-1.4 2.8h1.4m-5.5 7.6v-3.1q0-1 1-1h3.4q1 0 1 1v3"
    />
  </>,
);
