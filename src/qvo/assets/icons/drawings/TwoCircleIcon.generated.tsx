// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 28, height: 28, viewBox: '0 0 28 28' },
  <>
    <Circle cx="14" cy="14" r="14" fill="#eee2fc" />
    <Path
      fill="#2c194d"
      d="M17.6 19.4h-7.2V18l1.1-.8 1.3-1 1.3-1.2 1-1.4q.3-.7.3-1.4t-.4-1.1-1.1-.5-1 .3-.6.9l-.1 1-1.9-.2q0-.7.3-1.3t.7-1.3 1-.8q.8-.4 1.6-.4 1 0 1.7.4.8.5 1.2 1.2.4.8.4 1.8 0 .8-.2 1.5l-.8 1.4-1.1 1.3q-.7.6-1.5 1-.8.6-1.7 1l.5-.7h5.2z"
    />
  </>,
);
