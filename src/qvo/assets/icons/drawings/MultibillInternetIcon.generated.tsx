// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 24, height: 24, viewBox: '0 0 24 24' },
  <>
    <Path
      stroke="#1c53ba"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.5"
      d="M8.29 15.04a5.25 5.25 0 0 1 7.42 0m-10.6-3.18a9.75 9.75 0 0 1 13.78 0M1.92 8.67a14.25 14.25 0 0 1 20.16 0m-9.55 9.55-.53.53-.53-.53a.75.75 0 0 1 1.06 0"
    />
  </>,
);
