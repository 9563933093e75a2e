// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * ID card in line art on a lilac disc that fills the whole 44-unit box. Card edge, portrait and
 * three text lines share one stroked path, so they change weight and colour together. The card
 * spans 13.4 to 30.7 across and 15.4 to 28.6 down, which centres it on the disc.
 */
export default picture(
  { width: 44, height: 44, viewBox: '0 0 44 44' },
  <>
    <Circle cx="22" cy="22" r="22" fill="#eee2fc" />
    <Path
      stroke="#564771"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.3"
      d="M24.6 19.4H28M24.6 22H28m-3.3 2.6H28m-12.5 4h13.2a2 2 0 0 0 2-2v-9.2a2 2 0 0 0-2-2H15.4a2 2 0 0 0-2 2v9.2a2 2 0 0 0 2 2m5.3-8.9a1.6 1.6 0 1 1-3.3 0 1.6 1.6 0 0 1 3.3 0m1.1 5.5a6 6 0 0 1-2.8.7 6 6 0 0 1-2.7-.7 3 3 0 0 1 5.5 0"
    />
  </>,
);
