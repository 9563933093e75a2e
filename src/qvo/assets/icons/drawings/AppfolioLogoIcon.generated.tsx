// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Rect width="40" height="40" fill="#1c53ba" rx="10" />
    <Path
      fill="#fff"
      d="M12.5 25.9H9.8l4.8-11.7h1.8l4.8 11.7h-2.6l-3-8.2zm5.5-2.1h-4.8l.8-2.2h3zm6.5 2.2H22V14.2h7.9v2.1h-5.5v2.5h4.8v2.1h-4.8z"
    />
  </>,
);
