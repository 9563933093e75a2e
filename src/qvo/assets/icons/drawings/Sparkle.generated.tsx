// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 48, height: 48, viewBox: '0 0 48 48' },
  <>
    <Path fill="#f1a91b" d="M24 4q3.2 16.8 20 20-16.8 3.2-20 20-3.2-16.8-20-20 16.8-3.2 20-20" />
  </>,
);
