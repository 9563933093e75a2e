// Written by `npm run generate` from the artwork; change that instead.

import { Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Four rounded squares in a two-by-two grid, stroked in a fixed violet. Each is 6.75 units wide,
 * running from 3.75 to 10.5 or from 13.5 to 20.25 on both axes. That leaves 3 units between the
 * paths, of which the 1.5 stroke takes half on each side, so the visible gap is 1.5.
 */
export default picture(
  { width: 24, height: 24, viewBox: '0 0 24 24' },
  <>
    <Path
      stroke="#6a3db8"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.5"
      d="M3.75 6A2.25 2.25 0 0 1 6 3.75h2.25A2.25 2.25 0 0 1 10.5 6v2.25a2.25 2.25 0 0 1-2.25 2.25H6a2.25 2.25 0 0 1-2.25-2.25zm0 9.75A2.25 2.25 0 0 1 6 13.5h2.25a2.25 2.25 0 0 1 2.25 2.25V18a2.25 2.25 0 0 1-2.25 2.25H6A2.25 2.25 0 0 1 3.75 18zM13.5 6a2.25 2.25 0 0 1 2.25-2.25H18A2.25 2.25 0 0 1 20.25 6v2.25A2.25 2.25 0 0 1 18 10.5h-2.25a2.25 2.25 0 0 1-2.25-2.25zm0 9.75a2.25 2.25 0 0 1 2.25-2.25H18a2.25 2.25 0 0 1 2.25 2.25V18A2.25 2.25 0 0 1 18 20.25h-2.25A2.25 2.25 0 0 1 13.5 18z"
    />
  </>,
);
