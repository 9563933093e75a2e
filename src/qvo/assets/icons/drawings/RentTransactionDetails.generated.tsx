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
      d="M28.6 24v-2.3a3 3 0 0 0-3-3h-1.3a1 1 0 0 1-1-1v-1.3a3 3 0 0 0-3-3h-1.6m0 11.2h6.6m-6.6 2.6H22m-1.3-13.7h-4.3a1 1 0 0 0-1 1v15q.1 1 1 1h11.2q.9 0 1-1v-8.2a8 8 0 0 0-8-7.8"
    />
  </>,
);
