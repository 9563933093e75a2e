// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Moving truck in line art on a lilac disc that fills the 44-unit box. Truck and wheels are a
 * single stroked path. Each wheel is two half circles of radius 1.4, both begun at its right-hand
 * point, with opposite sweep flags giving the lower and the upper half.
 */
export default picture(
  { width: 44, height: 44, viewBox: '0 0 44 44' },
  <>
    <Circle cx="22" cy="22" r="22" fill="#eee2fc" />
    <Path
      stroke="#564771"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.4"
      d="M18.6 28.2a1.4 1.4 0 0 1-2.8 0m2.8 0a1.4 1.4 0 0 0-2.8 0m2.8 0H24m-8.3 0H14a1 1 0 0 1-1-1V24m15.8 4a1.4 1.4 0 0 1-2.8 0m2.8 0a1.4 1.4 0 0 0-2.8 0m2.8 0h1q1 0 1-1a16 16 0 0 0-3-8.4 2 2 0 0 0-1.4-.8H24m2 10.3h-2m0-10.3V17q0-1-1-1a45 45 0 0 0-9.1 0 1 1 0 0 0-1 1v7m11-6.2V24m0 4v-4m0 0H13"
    />
  </>,
);
