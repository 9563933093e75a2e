// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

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
          strokeWidth="2.1"
          d="M46.6 19.7a5.4 5.4 0 0 1 5-5.8l22.1-1.5 5.1 73.3-6.3-3.4-6.8 5.4-7.6-4.4-6.7 5.4Z"
        />
        <Path
          stroke="#d5d1db"
          strokeWidth="3.2"
          d="m57.3 48.2 12.9-.9M57.9 57.9l13-1M58.6 67.7l7.6-.5"
        />
        <Path
          fill="#fff"
          strokeWidth="2.1"
          d="M137.4 19.7a5.4 5.4 0 0 0-5-5.8l-22.1-1.5-5.1 73.3 6.3-3.4 6.8 5.4 7.6-4.4 6.7 5.4Z"
        />
        <Path
          stroke="#d5d1db"
          strokeWidth="3.2"
          d="m126.7 48.2-12.9-.9m12.3 10.6-13-1m12.3 10.7-7.6-.5"
        />
        <Path
          stroke="#6a3db8"
          strokeWidth="2.2"
          d="M62.8 22v12.8m3.5-9q-.8-2-3.5-2-3.2.1-3.4 2.3c0 3.2 7 1.4 7 4.6q-.1 2.3-3.6 2.4-2.8 0-3.6-2.1"
        />
        <Path
          stroke="#6a3db8"
          strokeWidth="2.2"
          d="M121.2 22v12.8m3.4-9q-.9-2-3.4-2c-2 0-3.5.9-3.5 2.3 0 3.2 7 1.4 7 4.6q-.2 2.3-3.5 2.4-2.9 0-3.7-2.1"
        />
      </G>
      <G strokeWidth="2.2" transform="matrix(.9 0 0 .9 92 62)">
        <Path fill="#fff" d="m3 2 23-29c2.5-3 7-1 6 3L11 8Z" />
        <Path fill="#fff" d="m-3 2-23-29c-2.5-3-7-1-6 3l21 32Z" />
        <Circle cx="-13" cy="20" r="10" strokeWidth="9" />
        <Circle cx="-13" cy="20" r="10" stroke="#6a3db8" strokeWidth="5" />
        <Circle cx="13" cy="20" r="10" strokeWidth="9" />
        <Circle cx="13" cy="20" r="10" stroke="#6a3db8" strokeWidth="5" />
        <Path strokeWidth="5" d="M-7.5 11.5 0 1.5l7.5 10" />
        <Circle cy="2" r="2.6" fill="#ffd789" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M24 20q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M164 25q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
