// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 24, height: 24, viewBox: '0 0 24 24' },
  <>
    <Rect width="24" height="24" fill="#1c53ba" rx="6" />
    <Path
      fill="#fff"
      d="M9.38 17.04H7.13L11.24 7h1.52l4.11 10.04h-2.25l-2.61-6.98zm4.69-1.83H9.96l.64-1.84h2.81z"
    />
  </>,
);
