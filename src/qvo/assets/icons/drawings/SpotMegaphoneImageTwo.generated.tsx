// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a megaphone tilted upwards with a red heart floating beyond its sound rays. The megaphone
 * is plotted around its own origin, turned -12 degrees, enlarged 1.2 times and brought to about
 * (78, 62); its 1.7 stroke then shows as 2.04. The heart lies outside that group, in canvas
 * coordinates with its slant already in the curve, so moving the megaphone leaves it behind. Both
 * heart paths override their group's 5.6 stroke.
 */
export default picture(
  { width: 180, height: 120, viewBox: '0 0 180 120' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M26 68.6c-1.3-33 26.9-52.8 64-49.7 39.7 0 67.2 18.5 64 46.2-2.6 27.3-28.8 41.8-65.3 40.9C51.6 106 28 92.8 26 68.6"
      />
      <G strokeWidth="1.7" transform="rotate(-12 334 -340)scale(1.2)">
        <Path fill="#f1a91b" d="m-10 10 5 17a4 4 0 0 0 4 3h4a3.5 3.5 0 0 0 3.3-4.6L1 9Z" />
        <Path fill="#6a3db8" d="M-26-8h16v20h-16a8 8 0 0 1-8-8V0a8 8 0 0 1 8-8" />
        <Path fill="#fff" d="M-10-8c14-1 26-8 35-16v52c-9-8-21-15-35-16Z" />
        <Rect width="8" height="58" x="22" y="-27" fill="#ddc6f9" rx="4" />
        <Path stroke="#f1a91b" strokeWidth="3" d="m37-12 7-5M39 2h8M37 16l7 5" />
      </G>
      <G strokeWidth="5.6">
        <Path
          fill="#e27474"
          strokeWidth="2"
          d="M146.3 38.1c-2.7-3.1-8.1-8.7-7.1-13.5.6-3 3.2-4.4 5.8-3.9q3.3.9 4.1 4a6 6 0 0 1 5.4-2c2.7.6 4.4 3 3.7 6-1 4.7-8.2 7.6-12 9.4"
        />
        <Path stroke="#fff" strokeWidth="1.1" d="M141.8 25.4q.5-2.2 2.7-2.2" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M36 22q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
    </G>
  </>,
);
