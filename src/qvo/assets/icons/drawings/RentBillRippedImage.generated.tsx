// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 73, height: 90, viewBox: '0 0 73 90' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="1.8">
      <Path
        fill="#fff"
        strokeWidth="2"
        d="M6.3 47.9 4.5 81.5a5.6 5.6 0 0 0 5.3 5.8L59.1 90a5.6 5.6 0 0 0 5.8-5.3l1.7-31.3-9.3 5.1-8.6-7.2-10.4 7.3-9.7-7.2-11.5 5Z"
      />
      <Path stroke="#d5d1db" strokeWidth="3.4" d="m16.5 66.4 38 2m-38.5 8 15.7.9" />
      <Path stroke="#6a3db8" strokeWidth="3.4" d="m44 78 10 .4" />
      <G transform="rotate(-6 393.6 -317.8)scale(1.12)">
        <Path fill="#fff" d="M-27-8v-22a5 5 0 0 1 5-5h44a5 5 0 0 1 5 5v25l-8 5-8-6-9 7-9-6-10 5Z" />
        <Circle cy="-22" r="8" fill="#ddc6f9" stroke="none" />
        <Path d="M0-27.3v10.6m2.9-7.4Q2-25.7 0-25.8q-2.7.1-2.9 2c0 2.5 5.9 1 5.9 3.7 0 1.1-1.3 2-3 2q-2.3 0-3-1.8" />
      </G>
    </G>
  </>,
);
