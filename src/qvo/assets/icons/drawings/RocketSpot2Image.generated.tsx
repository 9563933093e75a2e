// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a rocket climbing to the right between two clouds. The rocket is designed upright around
 * its own origin, scaled by 1.2 and then turned 16 degrees about a distant pivot, which also
 * places that origin at about (92, 58). Its tip, at local y -38, therefore ends near (104.6,
 * 14.2), and a new angle needs a new pivot to keep the rocket in place. The hull is painted after
 * the fins to hide their inner edges, and the nose, porthole and band follow because they lie on
 * the hull. Both clouds use one outline, offset by 98 and 6.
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
      <Path
        fill="#fff"
        d="M22.2 100.8a8.8 8.8 0 0 1 0-17.6 12.1 12.1 0 0 1 22-5.5 9.9 9.9 0 0 1 16.5 7.7 7.7 7.7 0 0 1 1.1 15.4Z"
      />
      <Path
        fill="#fff"
        d="M120.2 106.8a8.8 8.8 0 0 1 0-17.6 12.1 12.1 0 0 1 22-5.5 9.9 9.9 0 0 1 16.5 7.7 7.7 7.7 0 0 1 1.1 15.4Z"
      />
      <G strokeWidth="1.7" transform="rotate(16 -160.3 356.3)scale(1.2)">
        <Path fill="#f1a91b" d="M-8 19c-1 8 3 14 8 20 5-6 9-12 8-20Z" />
        <Path fill="#ffd789" stroke="none" d="M-4 19c0 5 1.5 8 4 12 2.5-4 4-7 4-12Z" />
        <Path
          fill="#6a3db8"
          d="m-14 0-11 11q-2.1 2.2-2 5v10l14-7Zm28 0 11 11q2.1 2.2 2 5v10l-14-7Z"
        />
        <Path
          fill="#fff"
          d="M0-38c12 8 17 20 17 33 0 9-2 17-5 24h-24c-3-7-5-15-5-24 0-13 5-25 17-33"
        />
        <Path fill="#6a3db8" d="M0-38c6 4 10 9.5 13 15.5h-26c3-6 7-11.5 13-15.5" />
        <Circle cy="-8" r="7" fill="#b1d4ff" />
        <Path stroke="#d5d1db" strokeWidth="2.4" d="M-11 12.5h22" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M40 25q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#6a3db8" stroke="none" d="M150 39q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path fill="#f1a91b" stroke="none" d="M136 12q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
    </G>
  </>,
);
