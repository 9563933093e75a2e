// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a tilted rent bill with a small house on it and an hourglass standing in front. The bill's
 * tilt is written into its coordinates, with no transform, whereas the hourglass is plotted
 * upright and then turned 6 degrees, scaled by .9 and carried to about (122, 72). Inside the
 * hourglass the order matters: glass first, then the sand in both bulbs, then the purple caps,
 * which hide the open-looking ends of the glass. The upper sand starts at -11 while the glass
 * starts at -26, so it looks partly run out.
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
      <G strokeWidth="1.7">
        <Path
          fill="#fff"
          strokeWidth="2"
          d="M44 28.3a5.7 5.7 0 0 1 5.3-6.2l50.4-4.4a5.7 5.7 0 0 1 6.2 5.2l6.4 73.3-8.1-4.4-7.3 5.8-8.2-4.5-7.3 5.9-8.2-4.5-7.3 5.8-8.1-4.5-7.3 5.9Z"
        />
        <Path fill="#ddc6f9" strokeWidth="2" d="m67 39 8.3-9.4 10 7.8.7 8.6-18.3 1.6Z" />
        <Path stroke="#d5d1db" strokeWidth="3.4" d="m58.2 58.3 39-3.4M59 67.4 86.5 65" />
        <Path strokeWidth="3.4" d="m60.2 81.2 11.5-1" />
        <Path stroke="#6a3db8" strokeWidth="3.4" d="m87.7 78.8 11.5-1" />
      </G>
      <G strokeWidth="2.2" transform="rotate(6 -626 1200)scale(.9)">
        <Path
          fill="#fff"
          d="M-18-26h36C18-10 5-6 5 0s13 10 13 26h-36C-18 10-5 6-5 0s-13-10-13-26"
        />
        <Path fill="#f1a91b" stroke="none" d="M-11-11h22C8-6 3-4 1 0h-2c-2-4-7-6-10-11" />
        <Path fill="#f1a91b" stroke="none" d="M-14.5 24c1-9 7-11 14.5-15 7.5 4 13.5 6 14.5 15Z" />
        <Rect width="46" height="8" x="-23" y="-33" fill="#6a3db8" rx="4" />
        <Rect width="46" height="8" x="-23" y="25" fill="#6a3db8" rx="4" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M36 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M148 24q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
    </G>
  </>,
);
