// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 28, height: 28, viewBox: '0 0 28 28' },
  <>
    <Circle cx="14" cy="14" r="14" fill="#eee2fc" />
    <Path fill="#2c194d" d="M15.7 19.4H14v-8.3l.5 1h-3.2v-1.5h1.6q.5 0 .8-.2t.3-.9V9h1.8z" />
  </>,
);
