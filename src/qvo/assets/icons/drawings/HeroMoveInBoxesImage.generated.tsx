// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 330, height: 200, viewBox: '0 0 330 200' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M33 122.8c-2.6-54 55.4-86.4 132-81.4 81.8 0 138.6 30.3 132 75.6-5.3 44.7-59.4 68.4-134.6 67C85.8 184 37 162.4 33 122.8"
      />
      <Path d="M36 170h258" />
      <G transform="translate(100 150)">
        <Rect width="52" height="40" x="-26" y="-20" fill="#ffd789" rx="3.5" />
        <Path fill="#fff" d="M-6-20H6v13.6L3-8.9 0-6.4l-3-2.5-3 2.5Z" />
      </G>
      <G transform="translate(158 146)">
        <Rect width="60" height="48" x="-30" y="-24" fill="#f1a91b" rx="3.5" />
        <Path fill="#fff" d="M-6-24H6v16.3l-3-2.5-3 2.5-3-2.5-3 2.5Z" />
      </G>
      <G transform="translate(126 112)">
        <Rect width="44" height="34" x="-22" y="-17" fill="#ffd789" rx="3.5" />
        <Path fill="#fff" d="M-6-17H6v11.6L3-8 0-5.4-3-8l-3 2.5Z" />
      </G>
      <G transform="translate(206 155)">
        <Rect width="36" height="30" x="-18" y="-15" fill="#ddc6f9" rx="3.5" />
        <Path fill="#fff" d="M-6-15H6v10.2L3-7.3 0-4.8l-3-2.5-3 2.5Z" />
      </G>
      <G transform="translate(153 49)">
        <Path d="M0 8v-22" />
        <Path
          fill="#67af9d"
          d="M0-8c-2-12-11-16-19-15 0 10 7 17 19 15m0-6c1-12 9-17 17-17 1 10-5 18-17 17M0 2c-3-7-9-9-16-8 1 7 8 11 16 8"
        />
        <Path fill="#f1a91b" d="M-13 7h26l-3 20a4 4 0 0 1-4 3H-6a4 4 0 0 1-4-3Z" />
        <Rect width="30" height="7" x="-15" y="4" fill="#ffd789" rx="3" />
      </G>
      <G strokeWidth="1.6">
        <Path strokeWidth="3.3" d="M262 118.5v50m-12.5 0h25" />
        <Path fill="#ffd789" strokeWidth="2" d="M250.8 93.5h22.4l8.8 25h-40Z" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M60 49q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9"
      />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M256 44q1.3 6.7 8 8-6.7 1.3-8 8-1.3-6.7-8-8 6.7-1.3 8-8"
      />
      <Path fill="#f1a91b" stroke="none" d="M222 35q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
