// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Rect width="40" height="40" fill="#01795c" rx="10" />
    <Path fill="#fff" d="M20 25.9h-7.3V14.2h2.4v9.5H20zm8.2 0h-7.3V14.2h2.4v9.5h4.9z" />
  </>,
);
