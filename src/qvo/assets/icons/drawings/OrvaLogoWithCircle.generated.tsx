// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#eee2fc" />
    <Path fill="#2c194d" d="M26 10.8a11 11 0 0 1-10.3 19.3l3.1-5.8a4.5 4.5 0 0 0 4.1-7.7Z" />
    <Path fill="#6a3db8" d="M14 29.2A11 11 0 0 1 24.3 9.9l-3.1 5.8a4.5 4.5 0 0 0-4.1 7.7Z" />
  </>,
);
