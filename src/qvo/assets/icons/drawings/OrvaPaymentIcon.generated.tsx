// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 44, height: 44, viewBox: '0 0 44 44' },
  <>
    <Circle cx="22" cy="22" r="22" fill="#eee2fc" />
    <Path fill="#2c194d" d="M27.5 13.6A10 10 0 0 1 18 31.2l3-5.2a4.1 4.1 0 0 0 3.8-7.1Z" />
    <Path fill="#6a3db8" d="M16.5 30.4A10 10 0 0 1 26 12.8L23 18a4.1 4.1 0 0 0-3.8 7Z" />
  </>,
);
