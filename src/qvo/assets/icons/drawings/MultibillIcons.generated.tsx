// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Row of four round bill badges in one picture: phone, lightning bolt, wireless signal and water
 * drop. Each disc is 40 wide with a gap of 4, hence the offsets 0, 44, 88 and 132 and the total of
 * 4 × 40 + 3 × 4 = 172. Within a badge the symbol is drawn in the same local 40-unit square as its
 * disc, so moving the group moves both. A fifth badge would start at 176 and need the width and
 * viewBox widened to 216.
 */
export default picture(
  { width: 172, height: 40, viewBox: '0 0 172 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#eee2fc" />
    <Path
      stroke="#6a3db8"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth="1.3"
      d="M18.7 10.8h-2a2 2 0 0 0-2 2v14.4a2 2 0 0 0 2 2h6.6a2 2 0 0 0 2-2V12.8a2 2 0 0 0-2-2h-2m-2.6 0v1.3h2.6v-1.3m-2.6 0h2.6m-2.6 16.4h2.6"
    />
    <G transform="translate(44)">
      <Circle cx="20" cy="20" r="20" fill="#fff4cb" />
      <Path
        stroke="#a16b00"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth="1.3"
        d="m12.8 21.3 9.2-9.8-2 7.2h7.2L18 28.5l2-7.2z"
      />
    </G>
    <G transform="translate(88)">
      <Circle cx="20" cy="20" r="20" fill="#e5eeff" />
      <Path
        stroke="#1c53ba"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth="1.3"
        d="M16.8 22.7a4.6 4.6 0 0 1 6.4 0M14 19.9a8.5 8.5 0 0 1 12 0M11.2 17a12.5 12.5 0 0 1 17.6 0m-8.3 8.3-.5.5-.5-.5a1 1 0 0 1 1 0"
      />
    </G>
    <G transform="translate(132)">
      <Circle cx="20" cy="20" r="20" fill="#e6f2ef" />
      <Path
        stroke="#01795c"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth="1.3"
        d="M20 28.8a6 6 0 0 0 6.1-6.2q0-2.6-2.6-4.8a9 9 0 0 1-3.5-5.7q-.7 3.4-3.5 5.7c-2.8 2.3-2.6 3-2.6 4.8a6 6 0 0 0 6.1 6.1"
      />
    </G>
  </>,
);
