// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a 110 by 102 picture of a bell with a warning triangle over its lower right side. The
 * outer group supplies the dark rounded stroke, and later shapes paint over earlier ones: the bell
 * body ends at y=21, so it hides the clapper's flat top at y=20. The bell is drawn around its own
 * origin, and its 1.6 stroke scaled by 1.25 comes out at 2. The dot of the exclamation mark is a
 * zero-length subpath at y=83, visible only because of the inherited round cap.
 */
export default picture(
  { width: 110, height: 102, viewBox: '0 0 110 102' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M5 61.2C4 30.4 26 12 55 14.8c31 0 52.5 17.2 50 43-2 25.5-22.5 39-51 38.2C25 96 6.5 83.7 5 61.2"
      />
      <G strokeWidth="1.6" transform="translate(53 50)scale(1.25)">
        <Circle cy="-30" r="4" fill="#ffd789" />
        <Path fill="#f1a91b" d="M-9 20a9 9 0 0 0 18 0Z" />
        <Path
          fill="#ffd789"
          d="M0-28c-13 0-20.5 10-20.5 22 0 13-3.5 17-8 22.5-1.6 2-.6 4.5 2 4.5h53c2.6 0 3.6-2.5 2-4.5C24 11 20.5 7 20.5-6 20.5-18 13-28 0-28"
        />
        <Path stroke="#fff" strokeWidth="3" d="M-12.5-8q.2-9.2 7-12.4" />
      </G>
      <G strokeWidth="2.1">
        <Path
          fill="#f1a91b"
          strokeWidth="2"
          d="M78.3 61.3a4.3 4.3 0 0 1 7.4 0l13 22.8a4.3 4.3 0 0 1-3.7 6.3H69a4.3 4.3 0 0 1-3.7-6.3Z"
        />
        <Path strokeWidth="3.4" d="M82 68.4v8m0 6.6z" />
      </G>
      <Path fill="#6a3db8" stroke="none" d="M14 23q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M97 25.5q.7 3.8 4.5 4.5-3.8.7-4.5 4.5-.7-3.8-4.5-4.5 3.8-.7 4.5-4.5"
      />
    </G>
  </>,
);
