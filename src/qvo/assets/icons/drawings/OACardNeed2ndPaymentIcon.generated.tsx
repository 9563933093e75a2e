// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Payment card with a small clock over its lower right corner. The card is drawn around its own
 * centre and shrunk by .58, so its 2.8 stroke comes out near 1.6. The clock is outside that group,
 * keeps the inherited stroke of 2 for its face, and must be painted last to cover the card.
 */
export default picture(
  { width: 48, height: 48, viewBox: '0 0 48 48' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <G strokeWidth="2.8" transform="matrix(.58 0 0 .58 22 21)">
        <Rect width="72" height="46" x="-36" y="-23" fill="#6a3db8" rx="7" />
        <Rect width="13" height="10" x="-27" y="-12" fill="#ffd789" rx="2.5" />
        <Path stroke="#fff" strokeWidth="2.6" d="M-27 11h16m6 0H5" />
        <Circle r="5.5" stroke="#fff" strokeWidth="3.4" transform="translate(24 -12)" />
      </G>
      <G transform="translate(36.5 35)">
        <Circle r="8.5" fill="#fff" />
        <Path strokeWidth="1.5" d="M0-4.2V0l3 1.8" />
      </G>
    </G>
  </>,
);
