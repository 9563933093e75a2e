// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a white letter G on a blue disc. The disc is a 16 by 16 Rect whose corner radius of 8 is
 * half its side, so a new size needs a new radius to stay round.
 */
export default picture(
  { width: 16, height: 16, viewBox: '0 0 16 16' },
  <>
    <Rect width="16" height="16" fill="#1c53ba" rx="8" />
    <Path
      fill="#fff"
      d="M7.95 12.11q-1.08 0-1.9-.51-.83-.52-1.3-1.44t-.47-2.15.47-2.14 1.33-1.43q.85-.52 1.97-.52 1.27 0 2.18.64.91.63 1.31 1.74l-1.51.55q-.23-.66-.74-1.03-.51-.36-1.24-.36-.66 0-1.15.31-.5.3-.76.87t-.26 1.37.26 1.37.76.89 1.15.31q.35 0 .71-.1.37-.11.67-.34t.5-.68.19-1.1v-.42l.36 1.12H8.23V7.63h3.31v4.29h-1.41l-.22-1.19.28.23q-.21.37-.54.62-.33.26-.77.4-.43.13-.93.13"
    />
  </>,
);
