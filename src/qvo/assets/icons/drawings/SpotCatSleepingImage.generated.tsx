// Written by `npm run generate` from the artwork; change that instead.

import { Ellipse, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a sleeping cat curled up on a purple oval, with two z shapes drifting up from its head.
 * The body, tail, ears and head share one grey, so their dark outlines and the paint order are
 * what tell them apart. The tail goes over the body, and the head goes over the bases of the ears;
 * painted earlier, the head would show the ear outlines across it. Closed eyes, nose and whiskers
 * then sit on top. The z shapes are filled outlines, not stroked lines, hence stroke none, and
 * they use canvas coordinates outside the cat's scaled group.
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
      <Ellipse cx="90" cy="96" fill="#6a3db8" rx="58" ry="9" />
      <G strokeWidth="1.7" transform="translate(90 68)scale(1.15)">
        <Path
          fill="#958ca6"
          d="M-42 18C-44-6-26-20 0-20c27 0 44 14 44 34 0 5-3 8-8 8h-70c-5 0-8-1-8-4"
        />
        <Path strokeWidth="2" d="M6-19c-2 5-1 9 2 12m10-10c-1 5 0 8 3 11m9-5c-1 4 0 7 2 9" />
        <Path fill="#958ca6" d="M44 12c1 10-6 13-18 13H0a5 5 0 0 1 0-10h22" />
        <Path
          fill="#958ca6"
          d="m-41-12-2-13c0-2 2-3 3.5-1.5L-31-19Zm28 0 3-13c0-2-2-3-3.5-1.5L-22-19Z"
        />
        <Ellipse cx="-27" cy="-3" fill="#958ca6" rx="18" ry="15.5" />
        <Path d="M-36-4q3 3.5 6 0m6 0q3 3.5 6 0" />
        <Path fill="#f0baba" d="M-29 2h4l-2 2.5Z" />
        <Path d="M-48 1h8m-7 5 7-2" />
      </G>
      <Path
        fill="#6a3db8"
        stroke="none"
        d="m41.2 36-4 5.7-.3-.5h2.3l.6-.5.6-.8.3-.5q0-.2.2-.2.2-.1.4 0h.2v.4l-.4 2.2q0 .2-.2.3l-.2.1-.4-.1-.6-.1h-4.5l-.5-.1q-.2-.1-.2-.3l.1-.3.2-.4 4-5.7.4.4h-1.7l-.6.1q-.3 0-.5.3l-.5.7-.3.5-.2.3H35l-.2-.2v-.4L35 35q0-.2.2-.3h.7l.6.1h4.2l.5.1q.2.1.2.3v.3z"
      />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="m30.3 23.6-2.9 4.2-.2-.4h1.7l.4-.3.4-.7.3-.3.1-.2h.3l.2.1v.3l-.3 1.6-.1.2h-.5l-.5-.1h-3.6l-.1-.3v-.2l.2-.3 2.9-4.2.3.3h-1.7l-.4.3-.3.5-.3.4-.1.2h-.3l-.2-.1v-.3l.3-1.4.1-.2.2-.1h.3l.4.1h3.2l.3.1.2.2v.3z"
      />
      <Path fill="#f1a91b" stroke="none" d="M146 20q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
    </G>
  </>,
);
