// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a house lifting a barbell over its roof, on a lilac blob with two sparkles. The bar is one
 * line stroked twice, dark at 6 and then grey at 2.5, which leaves a dark rim of 1.75 on each
 * side, or about 2 after the 1.15 scale. The arms are drawn in the coordinates of the whole
 * picture, outside both groups: they run from y 62 up to 38, where they meet the bar centred on
 * 36. Moving the barbell or the house therefore means moving the arms too. They come after both so
 * that they show in front.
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
      <G strokeWidth="1.7" transform="translate(90 36)scale(1.15)">
        <Path strokeWidth="6" d="M-40 0h80" />
        <Path stroke="#d5d1db" strokeWidth="2.5" d="M-40 0h80" />
        <Rect width="10" height="48" x="-32" y="-24" fill="#6a3db8" rx="4" />
        <Rect width="8" height="32" x="-41" y="-16" fill="#ddc6f9" rx="3.5" />
        <Rect width="10" height="48" x="22" y="-24" fill="#6a3db8" rx="4" />
        <Rect width="8" height="32" x="33" y="-16" fill="#ddc6f9" rx="3.5" />
      </G>
      <G transform="matrix(.98 0 0 .98 90 80)">
        <Rect width="9" height="18" x="13" y="-30" fill="#ddc6f9" rx="1.5" />
        <Path fill="#fff" d="M-26-4h52v34h-52Z" />
        <Path
          fill="#6a3db8"
          d="m-33-1.5 30-28a4.5 4.5 0 0 1 6 0l30 28c2 2 .7 4.5-2 4.5h-62c-2.7 0-4-2.5-2-4.5"
        />
        <Path fill="#ffd789" d="M-7 30V16a7 7 0 0 1 14 0v14Z" />
        <Circle cx="3" cy="21" r="1.3" fill="#2c194d" stroke="none" />
        <Rect width="8" height="9" x="-20" y="11" fill="#b1d4ff" rx="1.5" />
        <Rect width="8" height="9" x="12" y="11" fill="#b1d4ff" rx="1.5" />
      </G>
      <Path strokeWidth="3" d="m70 62-8-24m48 24 8-24" />
      <Path fill="#f1a91b" stroke="none" d="M24 72q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
      <Path fill="#6a3db8" stroke="none" d="M156 75q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
    </G>
  </>,
);
