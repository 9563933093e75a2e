// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

export default picture(
  { width: 345, height: 160, viewBox: '0 0 345 160' },
  <>
    <Rect width="345" height="160" fill="#eef0f2" rx="0" />
    <Path stroke="#fff" strokeWidth="13" d="m0 118 345-56M96 0l46 160M236 0l-34 160M0 40l150-28" />
    <Path stroke="#fff" strokeWidth="8" d="m300 0 45 96" />
    <Path fill="#b3d7ce" d="m150 28 72-14-13 62-47 8ZM0 132l84-14 12 42H0Z" />
    <Path fill="#e6f2ef" d="m258 84 87-14v90H244Z" />
    <G stroke="#2c194d" strokeWidth="1.7" transform="translate(176 72)scale(1.15)">
      <Path fill="#6a3db8" d="M0 24C-12 10-17 3-17-7a17 17 0 0 1 34 0c0 10-5 17-17 31Z" />
      <Circle cy="-7" r="6.5" fill="#fff" />
    </G>
  </>,
);
