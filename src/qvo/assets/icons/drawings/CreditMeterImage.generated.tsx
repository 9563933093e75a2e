// Written by `npm run generate` from the artwork; change that instead.

import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

/**
 * Draws a card with a three-colour gauge, a needle and a star medal over its top right corner. The
 * gauge is made of thick arcs: a dark one 36.8 wide lies under coloured ones 29.8 wide, leaving a
 * 3.5 border on each side. Butt caps override the inherited round ones, which would otherwise
 * spill across the narrow gaps between colours. The needle's origin is (150, 186), the centre of
 * the coloured arcs, so turning it about that origin keeps it aligned; its tip lands near (197,
 * 144), in the green band. The hub and the medal's disc come later to cover the needle's base and
 * the ribbon tops.
 */
export default picture(
  { width: 300, height: 300, viewBox: '0 0 300 300' },
  <>
    <G stroke="#2c194d" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2">
      <Path
        fill="#ddc6f9"
        stroke="none"
        d="M22 160C16 88 70 34 148 32c76-2 132 46 132 120 0 70-46 116-126 118-78 2-126-38-132-110"
      />
      <Ellipse cx="150" cy="250" fill="#958ca6" stroke="none" rx="92" ry="9" />
      <Rect width="192" height="160" x="54" y="84" fill="#fff" rx="22" />
      <G strokeLinecap="butt" strokeWidth="1.1">
        <Path strokeWidth="36.8" d="M80 189.3a70 70 0 0 1 140 0" />
        <Path stroke="#e27474" strokeWidth="29.8" d="M80 186a70 70 0 0 1 25.4-53.9" />
        <Path stroke="#f1a91b" strokeWidth="29.8" d="M108 130a70 70 0 0 1 69.8-8.2" />
        <Path stroke="#67af9d" strokeWidth="29.8" d="M180.8 123.2A70 70 0 0 1 220 186" />
      </G>
      <G strokeWidth="1.1" transform="translate(150 186)scale(1.75)">
        <Path fill="#2c194d" d="m-2.3-2.6 29-21.5L2.4 2.6Z" />
        <Circle r="6.5" fill="#ffd789" />
      </G>
      <Path stroke="#d5d1db" strokeWidth="6" d="M112 220h76" />
      <G transform="translate(234 92)">
        <Path fill="#6a3db8" d="m-13 8-7 26 10-4 7 8 6-26m10-4 7 26-10-4-7 8-6-26" />
        <Circle cy="-8" r="22" fill="#ffd789" />
        <Circle cy="-8" r="14.5" fill="#fff" stroke="#f1a91b" />
        <Path
          fill="#f1a91b"
          stroke="none"
          d="m0-18 3 6.6 7.2.8-5.3 5 1.4 7.1L0-2l-6.3 3.5 1.4-7.1-5.3-5 7.2-.8Z"
        />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M48 58q2 10 12 12-10 2-12 12-2-10-12-12 10-2 12-12" />
      <Path fill="#fff" stroke="none" d="M38 173q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7" />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M262 172q1.3 6.7 8 8-6.7 1.3-8 8-1.3-6.7-8-8 6.7-1.3 8-8"
      />
    </G>
  </>,
);
