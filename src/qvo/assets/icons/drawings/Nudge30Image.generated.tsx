// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Calendar page showing 30, with a clock over its lower right corner, on a lilac blob with two
 * sparkles. The calendar's 1.4 scale turns its 1.4 stroke into about 2, matching the line weight
 * the clock face inherits. The violet header repeats the page's corner radius of 9 so that their
 * top corners coincide. The digits are filled outlines and need stroke "none", or the inherited
 * line would thicken them. The clock comes after the calendar because they overlap: the page
 * reaches (216.8, 105.4), while the face starts at (208, 78).
 */
export default picture(
  { width: 345, height: 120, viewBox: '0 0 345 120' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M92 70.9c-1.6-34.5 33.6-55.2 80-52 49.6 0 84 19.3 80 48.3-3.2 28.5-36 43.7-81.6 42.8-46.4 0-76-13.8-78.4-39.1"
      />
      <G strokeWidth="1.4" transform="matrix(1.4 0 0 1.4 172 62)">
        <Rect width="64" height="56" x="-32" y="-25" fill="#fff" rx="9" />
        <Path fill="#6a3db8" d="M-32-10v-6a9 9 0 0 1 9-9h46a9 9 0 0 1 9 9v6Z" />
        <Path strokeWidth="3.5" d="M-15-31v11m30-11v11" />
        <Path
          fill="#2c194d"
          stroke="none"
          d="m-3.4 3.4-7.8 7.7-.5-.5.6-.1h.7l.7-.1q2.2 0 3.8.6t2.5 2 .9 2.9q0 2-1 3.5t-2.9 2.3-4.4.8-4.1-.6q-1.7-.6-2.5-1.7-.8-1-.8-2.5 0-1.2.8-2t2-.8 1.9.6q.6.7.6 1.9v1.5q0 1 .6 1.6t1.5.7 1.5-.5 1-1.4q.3-1 .3-2.6 0-2.4-.9-3.4t-2.4-1h-1q-.6 0-.8-.3t-.3-.7l.1-.6.6-.6L-6 3.8l.2 1.5H-14q-.6 0-1 .2l-.4.7-.3 1.4-.3.6q-.3.2-.8.2t-.7-.3q-.3-.2-.2-.7l.5-5.2q0-.5.4-.9.4-.3 1.1-.3h11.9q.7 0 1 .2t.4.6l-.2.6q-.2.4-1 1M9 .4q3 0 5 1.4 2.2 1.2 3.3 3.7t1 6-1.1 5.9-3.3 3.8q-2.2 1.3-5.1 1.3-3 0-5.1-1.3Q1.6 20 .5 17.5t-1.1-6T.5 5.6 4 1.8 9 .5m3.6 11.7q0-3.7-.4-6T10.8 3t-2-1-2 1q-.7.8-1.1 2.8t-.4 5q0 3.7.4 6T6.9 20t2 1 2-1q.8-.8 1.2-2.8t.4-5"
        />
      </G>
      <G transform="translate(222 92)">
        <Circle r="14" fill="#fff" />
        <Path strokeWidth="2.4" d="M0-7v7l5 3" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M108 31q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
      <Path fill="#6a3db8" stroke="none" d="M236 31q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
