// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws the digit 3 on a lilac disc that touches all four sides of the 28 by 28 box. The digit is
 * a filled path and not text, so it needs no font, and it follows the disc so that it lands on
 * top.
 */
export default picture(
  { width: 28, height: 28, viewBox: '0 0 28 28' },
  <>
    <Circle cx="14" cy="14" r="14" fill="#eee2fc" />
    <Path
      fill="#2c194d"
      d="M14 19.5q-1.3 0-2.1-.4T10.5 18q-.5-.8-.5-1.8l2-.2q0 .8.5 1.3t1.6.4l1-.1q.5-.2.7-.6.3-.3.3-.8t-.2-.7l-.5-.5-.8-.3h-1.1v-1.5h.8l.6-.3.4-.4.1-.7-.1-.6-.5-.5-.8-.1q-.7 0-1.1.4t-.5 1h-1.8q0-1 .4-1.7t1.3-1 1.8-.5 1.7.4 1.1 1q.4.6.4 1.5v.6l-.4.6q-.1.3-.4.5l-.5.3.8.4.6.5.4.7.1.9q0 1-.5 1.8-.5.7-1.4 1.1t-2 .4"
    />
  </>,
);
