/*
 * Builds its own Svg instead of going through `picture`, which always sets a view box. The
 * caller's props are spread after the defaults, so a given width or height replaces 180 or 120.
 * The outer group hands its dark outline down to the shapes, and those that need none opt out with
 * `stroke="none"`. Shapes are painted in order, so the fingers have to follow the phone they lie
 * on.
 */
import { G, Mask, Path, Rect, Svg } from 'react-native-svg';

import type { DrawingProps } from './drawing';

/**
 * Shared by the mask's id and the `url(#...)` that refers to it, as the two must match.
 */
const shine = 'spot-phone-shine';

/**
 * A hand holding a phone. Without a view box, so that a smaller canvas cuts the picture off instead
 * of shrinking it. A `fill` uncovers the shine on the screen.
 */
export default function SpotPhoneWithHandOrvaImage(props: DrawingProps) {
  // The mask works by alpha: with no `fill` its Rect paints nothing and the two pale bands stay
  // hidden, while any opaque `fill` shows them, whatever its color. Its box repeats the white
  // screen's, 69.5 to 108.5 across, so a band that reaches x = 110 is cut at the screen's edge. At
  // a height of 108 the last Rect, which starts at y = 104, shows only its top 4 units.
  return (
    <Svg width={180} height={120} fill="none" {...props}>
      <G stroke="#2c194d" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round">
        <Path
          fill="#ddc6f9"
          stroke="none"
          d="M26 66.9c-1.3-34.5 26.9-55.2 64-52 39.7 0 67.2 19.3 64 48.3-2.6 28.5-28.8 43.7-65.3 42.8C51.6 106 28 92.2 26 66.9"
        />
        <Path fill="#ffd789" d="M70 76c-3 13 1 22 4 30h33c1-5 4-9 7-13V80Z" />
        <Rect width="46" height="84" x="66" y="8" fill="#2c194d" rx="9" />
        <Rect width="39" height="77" x="69.5" y="11.5" fill="#fff" stroke="none" rx="6" />
        <Mask
          id={shine}
          maskUnits="userSpaceOnUse"
          x="69.5"
          y="11.5"
          width="39"
          height="77"
          style={{ maskType: 'alpha' }}
        >
          <Rect
            x="69.5"
            y="11.5"
            width="39"
            height="77"
            rx="6"
            stroke="none"
            fill={props.fill ?? 'none'}
          />
        </Mask>
        <G mask={`url(#${shine})`} stroke="none" fill="#eee2fc">
          <Path d="M68 66 108 14v16L68 82Z" />
          <Path d="M80 92 110 53v7L86 92Z" />
        </G>
        <Rect width="14" height="4.5" x="82" y="11.5" fill="#2c194d" stroke="none" rx="2" />
        <Path
          fill="#2c194d"
          stroke="none"
          d="M94 30.5a9 9 0 0 1-8.5 15.8l2.6-4.7a3.7 3.7 0 0 0 3.3-6.4Z"
        />
        <Path
          fill="#6a3db8"
          stroke="none"
          d="M84 45.5a9 9 0 0 1 8.5-15.8l-2.6 4.7a3.7 3.7 0 0 0-3.3 6.4Z"
        />
        <Path stroke="#d5d1db" strokeWidth="3" d="M78 56h22m-18 7h14" />
        <Rect width="24" height="9" x="77" y="71" fill="#6a3db8" stroke="none" rx="4.5" />
        <Rect width="14" height="10" x="59.5" y="46" fill="#ffd789" rx="5" />
        <Rect width="14" height="10" x="60.3" y="56" fill="#ffd789" rx="5" />
        <Rect width="14" height="10" x="61.1" y="66" fill="#ffd789" rx="5" />
        <Path
          fill="#ffd789"
          stroke="none"
          d="M107 106c2-10 14.5-16 14.5-32l-.5-16c-1-4.5-7-4.5-7.5 0L112 71l-7 8.5c-2.5 3.5-3 7-2 12.5l-4 2v12Z"
        />
        <Path d="M107 106c2-10 14.5-16 14.5-32l-.5-16c-1-4.5-7-4.5-7.5 0L112 71l-7 8.5c-2.5 3.5-3 6.5-2.3 10" />
        <Rect width="46" height="20" x="68" y="104" fill="#6a3db8" rx="4" />
        <Path
          fill="#f1a91b"
          stroke="none"
          d="M36 25q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
        />
        <Path fill="#6a3db8" stroke="none" d="M146 30q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6" />
        <Path fill="#f1a91b" stroke="none" d="M142 85q.8 4.2 5 5-4.2.8-5 5-.8-4.2-5-5 4.2-.8 5-5" />
      </G>
    </Svg>
  );
}
