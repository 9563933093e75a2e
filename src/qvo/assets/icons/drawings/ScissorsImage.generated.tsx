// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a payment slip cut in two with a pair of scissors standing in the gap. Paint order is the
 * only layering, so the backdrop comes first and the gold pivot last. The paper halves mirror each
 * other about x=92 (43.7 and 140.3 add up to 184), yet the dollar signs are separate paths because
 * a flipped one would read backwards. One blade and handle are drawn under scale(-1 1), then
 * repeated unflipped on top. Each handle is one circle stroked twice, 8.5 dark then 4.6 purple,
 * leaving a dark rim of 1.95 on both sides; swapping the two strokes would hide the purple.
 */
export default picture(
  { width: 185, height: 98, viewBox: '0 0 185 98' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M18 58c-1.5-30 31-48 74-45.2 45.9 0 77.7 16.8 74 42-3 24.8-33.3 38-75.5 37.2C47.6 92 20.2 80 18 58"
      />
      <G strokeWidth="1.9">
        <Path
          fill="#fff"
          strokeWidth="2"
          d="M43.7 18.6a5.3 5.3 0 0 1 4.8-5.6L70 11.4l5 71.3-6.1-3.3-6.7 5.2-7.4-4.2-6.4 5.2Z"
        />
        <Path
          stroke="#d5d1db"
          strokeWidth="3.2"
          d="m54 46.2 12.6-.8m-12 10.3 12.7-.9m-12 10.3 7.4-.5"
        />
        <Path
          fill="#fff"
          strokeWidth="2"
          d="M140.3 18.6a5.3 5.3 0 0 0-4.8-5.6L114 11.4l-5 71.3 6.1-3.3 6.7 5.2 7.4-4.2 6.4 5.2Z"
        />
        <Path
          stroke="#d5d1db"
          strokeWidth="3.2"
          d="m130 46.2-12.6-.8m12 10.3-12.7-.9m12 10.3-7.4-.5"
        />
        <Path
          stroke="#6a3db8"
          strokeWidth="2.1"
          d="M59.5 20.8v12.4m3.3-8.7q-.8-1.9-3.4-2-3.1.1-3.3 2.3c0 3 6.9 1.3 6.9 4.4 0 1.4-1.5 2.4-3.6 2.4q-2.6 0-3.5-2.1"
        />
        <Path
          stroke="#6a3db8"
          strokeWidth="2.1"
          d="M124.6 20.8v12.4m3.3-8.7q-.8-1.9-3.3-2-3.2.1-3.4 2.3c0 3 6.9 1.3 6.9 4.4 0 1.4-1.5 2.4-3.5 2.4q-2.8 0-3.6-2.1"
        />
      </G>
      <G strokeWidth="1.9" transform="translate(92 58)scale(1.05)">
        <G transform="scale(-1 1)">
          <Path fill="#fff" d="m-11.5 12 9-13.5L21-31c2.4-3 6.5-.5 5 3L5 5.5-3.5 17Z" />
          <Circle cx="-12" cy="21" r="9" strokeWidth="8.5" />
          <Circle cx="-12" cy="21" r="9" stroke="#6a3db8" strokeWidth="4.6" />
        </G>
        <Path fill="#fff" d="m-11.5 12 9-13.5L21-31c2.4-3 6.5-.5 5 3L5 5.5-3.5 17Z" />
        <Circle cx="-12" cy="21" r="9" strokeWidth="8.5" />
        <Circle cx="-12" cy="21" r="9" stroke="#6a3db8" strokeWidth="4.6" />
        <Circle cy="2.5" r="2.4" fill="#f1a91b" stroke="none" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M24 20q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M164 25q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
