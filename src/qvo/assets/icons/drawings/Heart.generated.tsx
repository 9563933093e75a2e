// Written by `npm run generate` from the artwork; change that instead.

import { G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a purple heart with a white shine on its left lobe and two yellow stars. The shine follows
 * the heart because later shapes paint on top. The stars need stroke none to escape the inherited
 * dark outline; the first one spans 5 units each way from (12, 16).
 */
export default picture(
  { width: 80, height: 80, viewBox: '0 0 80 80' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <G strokeWidth="1.7">
        <Path
          fill="#6a3db8"
          strokeWidth="2"
          d="M40 68.6c-10.8-8.4-32.4-22.8-32.4-39 0-10.2 7.2-16.8 16.2-16.8C31 12.8 36.8 17 40 23c3.1-6 9-10.2 16.2-10.2 9 0 16.2 6.6 16.2 16.8 0 16.2-21.6 30.6-32.4 39"
        />
        <Path stroke="#fff" strokeWidth="3.6" d="M16.6 30.2c0-4.8 2.8-8.4 7.2-9" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M12 11q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M70 61.5q.7 3.8 4.5 4.5-3.8.7-4.5 4.5-.7-3.8-4.5-4.5 3.8-.7 4.5-4.5"
      />
    </G>
  </>,
);
