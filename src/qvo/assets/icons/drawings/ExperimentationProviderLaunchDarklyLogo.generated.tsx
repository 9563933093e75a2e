// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 24, height: 24, viewBox: '0 0 24 24' },
  <>
    <Rect width="24" height="24" fill="#1d1d1d" rx="6" />
    <Path
      fill="#fff"
      d="M11.09 15.86H6.3V8.17h1.58v6.28h3.21zm2.86 0h-2.27V8.17h2.29q1.92 0 2.97 1.01 1.05 1.02 1.05 2.89 0 1.84-1.03 2.81-1.04.98-3.01.98m-.69-6.25v4.8h.53q.83 0 1.41-.2.59-.2.9-.72.3-.52.3-1.47 0-.93-.29-1.45-.3-.53-.85-.74-.56-.22-1.33-.22z"
    />
  </>,
);
