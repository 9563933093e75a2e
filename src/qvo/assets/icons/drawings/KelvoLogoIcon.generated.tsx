// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Rect width="40" height="40" fill="#1d1d1d" rx="10" />
    <Path
      fill="#fff"
      d="M27.2 12.4 16.5 23.2v-4l6.5-6.8zm-10 15.3H14V12.4h3zm10.1 0h-3.7l-4.7-7.5L21 18z"
    />
  </>,
);
