// Written by `npm run generate` from the artwork; change that instead.

import { Circle } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 22, height: 22, viewBox: '0 0 22 22' },
  <>
    <Circle cx="11" cy="11" r="10" fill="#fff" stroke="#8d9199" strokeWidth="1.5" />
  </>,
);
