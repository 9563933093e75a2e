// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 24, height: 24, viewBox: '0 0 24 24' },
  <>
    <Path
      stroke="#ce1818"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.5"
      d="M12 21v-8.25M15.75 21v-8.25M8.25 21v-8.25M3 9l9-6 9 6m-1.5 12V10.33a48 48 0 0 0-7.5-.58q-3.83 0-7.5.58V21M3 21h18M12 6.75z"
    />
  </>,
);
