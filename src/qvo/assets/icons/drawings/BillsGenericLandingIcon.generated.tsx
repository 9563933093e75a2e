// Written by `npm run generate` from the artwork; change that instead.

import { Circle, G, Path } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a receipt with scalloped top and bottom edges and a dollar sign, on a pale purple disc.
 * The sign is two strokes: its stem runs from y=15.6 to 24.4, so it shows 0.9 beyond the S curve
 * at each end.
 */
export default picture(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#eee2fc" />
    <G stroke="#6a3db8" strokeLinecap="round" strokeLinejoin="round" strokeWidth="1.3">
      <Path d="M20 24.4v-8.8" />
      <Path d="M23.5 16.5h-5.2a1.8 1.8 0 0 0 0 3.5h3.4a1.8 1.8 0 0 1 0 3.5h-5.2" />
      <Path d="M13 12.1a1 1 0 0 1 .9-.8l.6.1.8.6a1 1 0 0 0 1.2 0l.8-.6a1 1 0 0 1 1.3 0l.8.6a1 1 0 0 0 1.2 0l.8-.6a1 1 0 0 1 1.3 0l.8.6a1 1 0 0 0 1.2 0l.8-.6.6-.2a1 1 0 0 1 .9 1v15.7a1 1 0 0 1-.9.9l-.6-.2-.8-.6a1 1 0 0 0-1.2 0l-.8.6a1 1 0 0 1-1.3 0l-.8-.6a1 1 0 0 0-1.2 0l-.8.6a1 1 0 0 1-1.3 0l-.8-.6a1 1 0 0 0-1.2 0l-.8.6-.6.1a1 1 0 0 1-.9-.8z" />
    </G>
  </>,
);
