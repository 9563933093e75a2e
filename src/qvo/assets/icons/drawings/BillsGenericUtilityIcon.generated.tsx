// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a plug on a grey disc, with the shared stroke set once on the group. The prongs end at
 * y=16.5 and the cord at y=24.4, exactly on the plug body's edges.
 */
export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#eef0f2" />
    <G stroke="#5e626a" strokeLinecap="round" strokeLinejoin="round" strokeWidth="1.3">
      <Path d="M20 28.8v-4.4" />
      <Path d="M22.6 16.5v-5.2" />
      <Path d="M24.4 16.5a1 1 0 0 1 .9.9v3.5a3.5 3.5 0 0 1-3.6 3.5h-3.4a3.5 3.5 0 0 1-3.6-3.5v-3.5a1 1 0 0 1 1-.9z" />
      <Path d="M17.4 16.5v-5.2" />
    </G>
  </>,
);
