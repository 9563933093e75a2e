// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a piggy bank on a lilac blob with a coin hovering over its slot. The pig is laid out
 * around its own centre, then scaled by 1.25 and moved to (90, 66), so its group asks for stroke
 * 1.6 to end up at 1.6 × 1.25 = 2, the width used outside. The slot at local y -15.5 lands at 66 -
 * 19.4 = 46.6, below the coin, whose lower edge is at 18 + 12 = 30. Legs and ear come before or
 * after the body on purpose: the ellipse hides the tops of the legs, while the ear has to lie over
 * it.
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
      <G strokeWidth="1.6" transform="translate(90 66)scale(1.25)">
        <Path d="M33-4c6-1 7-6 4-8" />
        <Path fill="#f0baba" d="M-20 14v15h10V17m20 0v12h10V14" />
        <Ellipse fill="#f0baba" rx="35" ry="23" />
        <Path fill="#e27474" d="M-23-17q-3-7.5 0-12c5 1 10 4 12 9Z" />
        <Rect width="11" height="14" x="-42" y="-8" fill="#e27474" rx="5" />
        <Path d="M-38-2.5V1m3.2-3.5V1" />
        <Circle cx="-22" cy="-7" r="2" fill="#2c194d" stroke="none" />
        <Path strokeWidth="3.4" d="M-4-15.5h14" />
        <Path stroke="#fff" strokeWidth="2.4" d="M-12 13c7 3 17 3.5 25 0" />
      </G>
      <G transform="translate(92 18)">
        <Circle r="12" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-8-1.2a8 8 0 0 1 6.8-6.7" />
        <Path
          strokeWidth="1.8"
          d="M0-6.2V6.2m3.3-8.7q-.8-1.9-3.3-2-3.1.2-3.3 2.3c0 3 6.8 1.3 6.8 4.4C3.5 3.6 2 4.5 0 4.5q-2.6 0-3.5-2"
        />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M32 28q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M150 27q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
