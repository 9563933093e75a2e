// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 24, height: 24, viewBox: '0 0 24 24' },
  <>
    <Path
      stroke="#a16b00"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.5"
      d="m3.75 13.5 10.5-11.25L12 10.5h8.25L9.75 21.75 12 13.5z"
    />
  </>,
);
