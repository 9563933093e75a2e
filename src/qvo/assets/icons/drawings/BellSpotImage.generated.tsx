// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * The bell is drawn around its own origin, moved to (90, 62) and scaled by 1.35. Its stroke is set
 * to 1.5 so that it comes out at about 2.03, close to the 2 of the outer group; change the two
 * together. The last Path has no fill of its own and relies on the `none` that `picture` puts on
 * Svg, which keeps its two curves open lines.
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
      <G strokeWidth="1.5" transform="translate(90 62)scale(1.35)">
        <Circle cy="-30" r="4" fill="#ffd789" />
        <Path fill="#f1a91b" d="M-9 20a9 9 0 0 0 18 0Z" />
        <Path
          fill="#ffd789"
          d="M0-28c-13 0-20.5 10-20.5 22 0 13-3.5 17-8 22.5-1.6 2-.6 4.5 2 4.5h53c2.6 0 3.6-2.5 2-4.5C24 11 20.5 7 20.5-6 20.5-18 13-28 0-28"
        />
        <Path stroke="#fff" strokeWidth="3" d="M-12.5-8q.2-9.2 7-12.4" />
      </G>
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M38 27q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#f1a91b" stroke="none" d="M146 31q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      <Path fill="#6a3db8" stroke="none" d="M142 88q.6 3.4 4 4-3.4.6-4 4-.6-3.4-4-4 3.4-.6 4-4" />
      <Path strokeWidth="2.5" d="M52 44c-4 8-4 18 0 26m76-26c4 8 4 18 0 26" />
    </G>
  </>,
);
