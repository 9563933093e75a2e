// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a receipt with a torn lower edge on a square canvas, without any badge. The paper is
 * plotted around its own origin and shrunk to .86 at (36, 36), so the group stroke is raised to
 * 2.3 to come out near 2 (2.3 x .86 = 1.98). The dollar sign sets its own 1.8 and so ends up finer
 * than the outline.
 */
export default picture(
  { width: 72, height: 72, viewBox: '0 0 72 72' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M3 42.4C2.3 20.6 16.9 7.6 36 9.6c20.5 0 34.7 12.2 33 30.4-1.3 18-14.8 27.6-33.7 27C16.2 67 4 58.3 3 42.4"
      />
      <G strokeWidth="2.3" transform="matrix(.86 0 0 .86 36 36)">
        <Path
          fill="#fff"
          d="M-27-30a5 5 0 0 1 5-5h44a5 5 0 0 1 5 5v64l-6.7-4.5-6.8 4.5-6.7-4.5L0 34l-6.7-4.5-6.8 4.5-6.7-4.5L-27 34Z"
        />
        <Circle cy="-19" r="9" fill="#ddc6f9" stroke="none" />
        <Path
          strokeWidth="1.8"
          d="M0-24.6v11.2m3-7.8Q2.3-23 0-23q-2.8.1-3 2c0 2.8 6.2 1.2 6.2 4 0 1.2-1.4 2-3.2 2q-2.5 0-3.2-1.8"
        />
        <Path stroke="#d5d1db" strokeWidth="3" d="M-17-3h34m-34 8H7" />
        <Path strokeWidth="3" d="M-17 17h10" />
        <Path stroke="#6a3db8" strokeWidth="3" d="M7 17h10" />
      </G>
    </G>
  </>,
);
