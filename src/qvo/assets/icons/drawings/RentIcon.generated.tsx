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
      d="m13.5 22 7.8-7.8a1 1 0 0 1 1.4 0l7.8 7.8m-15-2v9q0 .9 1 1H20v-4.3q.1-.9 1-1h2q.9.1 1 1V30h3.6q.9-.1 1-1v-9m-9.9 10H26"
    />
  </>,
);
