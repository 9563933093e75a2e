// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a calendar, a dollar coin and a payment card as one overlapping group. Each object is
 * plotted around its own origin and then placed: the calendar at about (74, 54), the coin at (122,
 * 44) and the card at about (116, 86). The rotate calls on the calendar and card use distant
 * centres, so their angles also determine those positions. Stroke widths offset the scales, 1.9 x
 * 1.05 and 2.5 x .8 both giving about 2. The day squares are 9 wide at steps of 13, leaving gaps
 * of 4, and a single gold one marks a day. The card comes last because it covers the calendar's
 * lower right corner.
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
      <G strokeWidth="1.9" transform="rotate(-5 655.4 -820.4)scale(1.05)">
        <Rect width="64" height="56" x="-32" y="-25" fill="#fff" rx="9" />
        <Path fill="#6a3db8" d="M-32-10v-6a9 9 0 0 1 9-9h46a9 9 0 0 1 9 9v6Z" />
        <Path strokeWidth="3.5" d="M-15-31v11m30-11v11" />
        <Rect width="9" height="9" x="-24" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-11" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="2" y="-3" fill="#f1a91b" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="15" y="-3" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-24" y="10" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="-11" y="10" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="2" y="10" fill="#edebf1" stroke="none" rx="2.5" />
        <Rect width="9" height="9" x="15" y="10" fill="#edebf1" stroke="none" rx="2.5" />
      </G>
      <G transform="translate(122 44)">
        <Circle r="15" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-9.9-1.5a10 10 0 0 1 8.4-8.4" />
        <Path
          strokeWidth="1.8"
          d="M0-7.7V7.7M4.2-3Q3-5.4 0-5.5c-2.5 0-4.2 1-4.2 2.8 0 3.8 8.6 1.6 8.6 5.4 0 1.8-1.9 3-4.4 3Q-3.4 5.5-4.4 3"
        />
      </G>
      <G strokeWidth="2.5" transform="rotate(6 -762.5 1149.7)scale(.8)">
        <Rect width="72" height="46" x="-36" y="-23" fill="#6a3db8" rx="7" />
        <Rect width="13" height="10" x="-27" y="-12" fill="#ffd789" rx="2.5" />
        <Path stroke="#fff" strokeWidth="2.6" d="M-27 11h16m6 0H5" />
        <Circle r="5.5" stroke="#fff" strokeWidth="3.4" transform="translate(24 -12)" />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M30 24q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M152 57q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
