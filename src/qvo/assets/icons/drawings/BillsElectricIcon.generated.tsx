// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#fff4cb" />
    <Path
      stroke="#a16b00"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.3"
      d="m12.8 21.3 9.2-9.8-2 7.2h7.2L18 28.5l2-7.2z"
    />
  </>,
);
