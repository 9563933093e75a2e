// Written by `npm run generate` from the artwork; change that instead.

import { G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Baby's face with a curl of hair, stroked in green. The two eyes are zero-length paths at (9, 12)
 * and (15, 12): they show as dots 1.5 across only because the group gives them round caps, and
 * would disappear with butt caps.
 */
export default picture(
  { width: 24, height: 24, viewBox: '0 0 24 24' },
  <>
    <G stroke="#01795c" strokeLinecap="round" strokeLinejoin="round" strokeWidth="1.5">
      <Path d="M10 16c.5.3 1.2.5 2 .5s1.5-.2 2-.5" />
      <Path d="M15 12z" />
      <Path d="M19.38 6.81a9 9 0 0 1 1.42 3.39 2 2 0 0 1 0 3.6 9 9 0 0 1-17.6 0 2 2 0 0 1 0-3.6A9 9 0 0 1 12 3c2 0 3.5 1.1 3.5 2.5s-.9 2.5-2 2.5c-.8 0-1.5-.4-1.5-1" />
      <Path d="M9 12z" />
    </G>
  </>,
);
