// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Columned building with a dollar coin over its lower right corner. The building is drawn around a
 * local origin at .56 scale, so its 2.7 stroke shows as about 1.5. Its parts stack edge to edge:
 * beam from -11 to -4, columns to 20, then two steps to 26 and 32, so changing one height means
 * shifting its neighbours. The columns repeat every 16 units from x = -28. The coin follows the
 * building because it has to cover part of it.
 */
export default picture(
  { width: 48, height: 48, viewBox: '0 0 48 48' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <G strokeWidth="2.7" transform="matrix(.56 0 0 .56 22 21)">
        <Path fill="#6a3db8" d="m-34-10 31.5-19a5 5 0 0 1 5 0L34-10Z" />
        <Rect width="68" height="7" x="-34" y="-11" fill="#fff" rx="2" />
        <Circle cy="-18.5" r="3.6" fill="#ffd789" />
        <Rect width="8" height="24" x="-28" y="-4" fill="#fff" rx="1.5" />
        <Rect width="8" height="24" x="-12" y="-4" fill="#fff" rx="1.5" />
        <Rect width="8" height="24" x="4" y="-4" fill="#fff" rx="1.5" />
        <Rect width="8" height="24" x="20" y="-4" fill="#fff" rx="1.5" />
        <Rect width="64" height="6" x="-32" y="20" fill="#ddc6f9" rx="2" />
        <Rect width="72" height="6" x="-36" y="26" fill="#fff" rx="2" />
      </G>
      <G transform="translate(36.5 36)">
        <Circle r="8.5" fill="#ffd789" />
        <Path
          strokeWidth="1.2"
          d="M0-4.4v8.8m2.4-6.2Q1.7-3 0-3q-2.2 0-2.4 1.6c0 2.1 4.9.9 4.9 3Q2.4 3.1 0 3.2q-2 0-2.5-1.4"
        />
      </G>
    </G>
  </>,
);
