// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#e5eeff" />
    <Path
      stroke="#1c53ba"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.3"
      d="M16.8 22.7a4.6 4.6 0 0 1 6.4 0M14 19.9a8.5 8.5 0 0 1 12 0M11.2 17a12.5 12.5 0 0 1 17.6 0m-8.3 8.3-.5.5-.5-.5a1 1 0 0 1 1 0"
    />
  </>,
);
