// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#eee2fc" />
    <Path
      stroke="#6a3db8"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.3"
      d="M18.7 10.8h-2a2 2 0 0 0-2 2v14.4a2 2 0 0 0 2 2h6.6a2 2 0 0 0 2-2V12.8a2 2 0 0 0-2-2h-2m-2.6 0v1.3h2.6v-1.3m-2.6 0h2.6m-2.6 16.4h2.6"
    />
  </>,
);
