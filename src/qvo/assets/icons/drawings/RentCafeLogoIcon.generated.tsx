// Written by `npm run generate` from the artwork; change that instead.

import { Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * One white path on a blue rounded tile forms both letters. The opening in the R stays blue
 * because its subpath runs opposite to the outer outline. Subpaths start with relative moves, so
 * shifting one carries the later ones along.
 */
export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Rect width="40" height="40" fill="#00359c" rx="10" />
    <Path
      fill="#fff"
      d="M12.6 25.9h-2.4V14.2h4q1.5 0 2.4.4t1.3 1.2.4 1.8q0 1.7-1 2.5-1 1-2.7 1h-2zm6.7 0h-2.8l-2.9-5 2.5-.3zm-6.7-9.6V19H14l.9-.1q.4-.1.7-.4t.2-.9-.2-.8-.7-.4h-2.3m12.5 9.8q-1.6 0-3-.8-1.2-.8-1.9-2.2-.7-1.3-.7-3.2 0-1.8.7-3.2t2-2.1 3-.8q1.9 0 3.2 1t2 2.5l-2.3.9q-.3-1-1-1.6-.9-.5-2-.5-1 0-1.7.4T22.3 18t-.4 2 .4 2 1.1 1.4q.8.5 1.8.5t1.8-.6q.8-.5 1.1-1.5l2.3.8q-.6 1.6-2 2.6t-3.2 1"
    />
  </>,
);
