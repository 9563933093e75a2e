// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 23, height: 23, viewBox: '0 0 23 23' },
  <>
    <Rect width="23" height="23" fill="#2c194d" rx="6" />
    <Path
      fill="#fff"
      d="M10.4 16.49H8.38V6.55h3.39q1.7 0 2.56.72t.86 2.18-.87 2.23q-.88.76-2.55.76H10.4zm0-8.11v2.23h1.16q.75 0 1.17-.24t.41-.9q0-.62-.39-.86t-1.19-.23z"
    />
  </>,
);
