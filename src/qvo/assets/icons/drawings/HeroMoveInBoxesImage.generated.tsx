// Written by `npm run generate` from the artwork; change that instead.

import { G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a house-move scene on a 330 by 200 canvas, where the groups are placed so that their edges
 * meet. The ground line is at y 172, and the two big boxes, centred at y 149 and 46 high, end
 * there (149 + 23). Their tops at 126 carry the third box (107 + 19), whose top at 88 carries the
 * plant: its pot ends at local 30, so 64 + 30 * .8 = 88. Moving or resizing a lower box therefore
 * means shifting what stands on it. The plant's width 2.5 scales to 2.
 */
export default picture(
  { width: 330, height: 200, viewBox: '0 0 330 200' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M33 122.8c-2.6-54 55.4-86.4 132-81.4 81.8 0 138.6 30.3 132 75.6-5.3 44.7-59.4 68.4-134.6 67C85.8 184 37 162.4 33 122.8"
      />
      <Path d="M36 172h258" />
      <G transform="translate(164 149)">
        <Rect width="60" height="46" x="-30" y="-23" fill="#f1a91b" rx="3.5" />
        <Path fill="#fff" d="M-6-23H6v15.6L3-9.9 0-7.4l-3-2.5-3 2.5Z" />
      </G>
      <G transform="translate(106 149)">
        <Rect width="56" height="46" x="-28" y="-23" fill="#ffd789" rx="3.5" />
        <Path fill="#fff" d="M-6-23H6v15.6L3-9.9 0-7.4l-3-2.5-3 2.5Z" />
      </G>
      <G transform="translate(130 107)">
        <Rect width="50" height="38" x="-25" y="-19" fill="#ffd789" rx="3.5" />
        <Path fill="#fff" d="M-6-19H6v13L3-8.7 0-6l-3-2.5L-6-6Z" />
      </G>
      <G transform="translate(213 157)">
        <Rect width="38" height="30" x="-19" y="-15" fill="#ddc6f9" rx="3.5" />
        <Path fill="#fff" d="M-6-15H6v10.2L3-7.3 0-4.8l-3-2.5-3 2.5Z" />
      </G>
      <G strokeWidth="2.5" transform="matrix(.8 0 0 .8 130 64)">
        <Path d="M0 8v-22" />
        <Path
          fill="#67af9d"
          d="M0-8c-2-12-11-16-19-15 0 10 7 17 19 15m0-6c1-12 9-17 17-17 1 10-5 18-17 17M0 2c-3-7-9-9-16-8 1 7 8 11 16 8"
        />
        <Path fill="#f1a91b" d="M-13 7h26l-3 20a4 4 0 0 1-4 3H-6a4 4 0 0 1-4-3Z" />
        <Rect width="30" height="7" x="-15" y="4" fill="#ffd789" rx="3" />
      </G>
      <G strokeWidth="1.6">
        <Path strokeWidth="3.3" d="M256 122v50m-12.5 0h25" />
        <Path fill="#ffd789" strokeWidth="2" d="M244.8 97h22.4l8.8 25h-40Z" />
      </G>
      <G strokeWidth="6.7">
        <Path
          fill="#e27474"
          strokeWidth="2"
          d="M164 158.9c-2.7-2.1-8.1-5.7-8.1-9.7 0-2.6 1.8-4.2 4-4.2q2.8.1 4.1 2.5a5 5 0 0 1 4-2.5c2.3 0 4.1 1.6 4.1 4.2 0 4-5.4 7.6-8.1 9.7"
        />
        <Path stroke="#fff" strokeWidth=".9" d="M158.2 149.3q0-2 1.8-2.2" />
      </G>
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M56 53q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9"
      />
      <Path
        fill="#6a3db8"
        stroke="none"
        d="M222 52q1.3 6.7 8 8-6.7 1.3-8 8-1.3-6.7-8-8 6.7-1.3 8-8"
      />
      <Path fill="#f1a91b" stroke="none" d="M188 29q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
