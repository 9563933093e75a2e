// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#e6f2ef" />
    <Path
      stroke="#01795c"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.3"
      d="M20 28.8a6 6 0 0 0 6.1-6.2q0-2.6-2.6-4.8a9 9 0 0 1-3.5-5.7q-.7 3.4-3.5 5.7c-2.8 2.3-2.6 3-2.6 4.8a6 6 0 0 0 6.1 6.1"
    />
  </>,
);
