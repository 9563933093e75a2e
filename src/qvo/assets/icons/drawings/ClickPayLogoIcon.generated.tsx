// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws white letters C and P on a brown rounded square, as outlines that need no font. The P's
 * inner subpath runs opposite to its outer one, which keeps its hole open under the default fill
 * rule.
 */
export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Rect width="40" height="40" fill="#a16b00" rx="10" />
    <Path
      fill="#fff"
      d="M15.7 26.2q-1.7 0-3-.8-1.2-.8-2-2.2-.6-1.3-.6-3.2 0-1.8.7-3.2t2-2.1 3-.8 3.2 1 2 2.5l-2.3.9q-.3-1-1.1-1.6-.8-.5-1.9-.5t-1.7.4-1.1 1.4-.4 2 .4 2 1 1.4q.8.5 1.8.5 1.1 0 1.9-.6t1.1-1.5l2.3.8q-.6 1.6-2 2.6t-3.3 1m8.8-.3h-2.4V14.2h4q2 0 3 .8t1 2.6-1 2.6-3 1h-1.6zm0-9.6V19H26q.9 0 1.4-.3t.4-1-.4-1.1-1.4-.3z"
    />
  </>,
);
