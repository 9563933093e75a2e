// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a rocket leaning 18 degrees to the right on a lilac blob, with two sparkles. The rocket is
 * drawn upright around its own origin, and the rotate's distant pivot both tilts it and brings
 * that origin to about 41, 40, the middle of the box. Flame and fins come first so that the white
 * body hides the fins' inner edges; the purple nose, window and stripe then go on top of the body.
 * The 2.3 stroke shrinks by .86 to about 2.
 */
export default picture(
  { width: 82, height: 81, viewBox: '0 0 82 81' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M5 49C4.3 24.2 20.1 9.4 41 11.7c22.3 0 37.8 13.8 36 34.6C75.6 66.8 60.8 77.7 40.3 77 19.4 77 6 67.1 5 49"
      />
      <G strokeWidth="2.3" transform="rotate(18 -105.8 149.4)scale(.86)">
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
        d="M12 15.5q.7 3.8 4.5 4.5-3.8.7-4.5 4.5-.7-3.8-4.5-4.5 3.8-.7 4.5-4.5"
      />
      <Path fill="#6a3db8" stroke="none" d="M71 60q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
    </G>
  </>,
);
