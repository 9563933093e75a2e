// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a white payment card with blue lettering made of filled paths. The card is inset by .5 and
 * measures 33 by 23, so its outline, 1 wide by default and centred on the edge, ends exactly at
 * the 34 by 24 box and is not clipped.
 */
export default picture(
  { width: 34, height: 24, viewBox: '0 0 34 24' },
  <>
    <Rect width="33" height="23" x=".5" y=".5" fill="#fff" stroke="#d9dce0" rx="4" />
    <Path
      fill="#00359c"
      d="M9.4 15.7H8.2L5.3 8.4H7l2 5.4h-.4l2-5.4h1.7zm5.3 0h-1.5V8.4h1.5zm4 .2q-1.3 0-2-.7-.8-.6-1-1.6l1.5-.4q.1.7.5 1t1 .3h.5l.4-.4.1-.4-.1-.4-.5-.4-.7-.3L17 12q-.5-.3-.7-.8-.3-.4-.3-1t.3-1 .9-.7 1.2-.3q.8 0 1.3.4.6.3 1 1l-1.2.7q-.2-.4-.5-.6t-.7-.2l-.4.1-.2.3q-.2.1-.2.3l.2.4q.1.2.4.3l.8.4 1.2.6.7.7q.2.4.2 1t-.3 1.2-1 .8-1.3.3m4.8-.2h-1.7l3-7.3h1.1l3 7.3H27l-2-5zm3.5-1.3h-3L24 13h2z"
    />
  </>,
);
