// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * The border is centered on its Rect's edge, so 33 by 23 placed at .5 keeps the one-unit stroke
 * wholly inside the 34 by 24 view box.
 */
export default picture(
  { width: 34, height: 24, viewBox: '0 0 34 24' },
  <>
    <Rect width="33" height="23" x=".5" y=".5" fill="#1c53ba" stroke="#d9dce0" rx="4" />
    <Path
      fill="#fff"
      d="M5 15.3H3.7l2.7-6.6h1l2.7 6.6H8.5l-1.7-4.6zm3-1.2H5.6l.4-1.2h1.8zm4 1.2h-1.4V8.7h2l1.6 4.6H14l1.7-4.6h2v6.6h-1.4v-5h.1L15 14.7h-1.3L12 10.3h.1zm11.4 0H19V8.7h4.5v1.2h-3.1v1.4h2.9v1.2h-2.9v1.6h3zm2.3 0h-1.6l2.2-3.3L24 8.7h1.6l1.5 2.4 1.5-2.4h1.7L28.2 12l2.2 3.3h-1.7L27.2 13z"
    />
  </>,
);
