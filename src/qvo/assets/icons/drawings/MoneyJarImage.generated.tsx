// Written by scripts/generate-icons.mjs from the artwork; change that instead.

import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { picture } from '../drawing';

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
      <G strokeWidth=".9" transform="translate(150 168)scale(2.25)">
        <Path
          fill="#fff"
          d="M-25-24h50c8 5 11 11 11 20v30c0 8-5 12-13 12h-46c-8 0-13-4-13-12V-4c0-9 3-15 11-20"
        />
        <Path fill="#ffd789" stroke="none" d="M-33 10h66v15c0 6-4 10-10 10h-46c-6 0-10-4-10-10Z" />
        <Circle cx="-21" cy="8" r="9" fill="#ffd789" />
        <Path
          strokeWidth="1.4"
          d="M-21 3.8v8.5m2.3-6Q-19.3 5.1-21 5q-2.1 0-2.3 1.5c0 2.1 4.7.9 4.7 3q-.1 1.5-2.4 1.6-1.9 0-2.4-1.4"
        />
        <Circle cx="-5" cy="6" r="9" fill="#ffd789" />
        <Path
          strokeWidth="1.4"
          d="M-5 1.8v8.5m2.3-6Q-3.2 3.1-5 3q-2.1 0-2.3 1.5c0 2.1 4.7.9 4.7 3Q-2.7 9-5 9.1q-1.9 0-2.4-1.4"
        />
        <Circle cx="12" cy="8" r="9" fill="#ffd789" />
        <Path
          strokeWidth="1.4"
          d="M12 3.8v8.5m2.3-6Q13.7 5.1 12 5 9.9 5 9.7 6.5c0 2.1 4.7.9 4.7 3q-.1 1.5-2.4 1.6-1.9 0-2.4-1.4"
        />
        <Circle cx="24" cy="12" r="9" fill="#ffd789" />
        <Path
          strokeWidth="1.4"
          d="M24 7.8v8.5m2.3-6Q25.8 9.1 24 9q-2.1 0-2.3 1.5c0 2.1 4.7.9 4.7 3q-.2 1.5-2.4 1.6-1.9 0-2.4-1.4"
        />
        <Circle cx="-27" cy="16" r="9" fill="#ffd789" />
        <Path
          strokeWidth="1.4"
          d="M-27 11.8v8.5m2.3-6q-.5-1.2-2.3-1.3-2.1 0-2.3 1.5c0 2.1 4.7.9 4.7 3q-.2 1.6-2.4 1.6-1.9 0-2.4-1.4"
        />
        <Circle cx="-12" cy="17" r="9" fill="#ffd789" />
        <Path
          strokeWidth="1.4"
          d="M-12 12.8v8.5m2.3-6q-.6-1.2-2.3-1.3-2.1 0-2.3 1.5c0 2.1 4.7.9 4.7 3q-.1 1.6-2.4 1.6-1.9 0-2.4-1.4"
        />
        <Circle cx="4" cy="17" r="9" fill="#ffd789" />
        <Path
          strokeWidth="1.4"
          d="M4 12.8v8.5m2.3-6Q5.8 14.1 4 14q-2.1 0-2.3 1.5c0 2.1 4.7.9 4.7 3q-.1 1.6-2.4 1.6-1.9 0-2.4-1.4"
        />
        <Circle cx="18" cy="20" r="9" fill="#ffd789" />
        <Path
          strokeWidth="1.4"
          d="M18 15.8v8.5m2.3-6q-.6-1.2-2.3-1.3-2.1 0-2.3 1.5c0 2.1 4.7.9 4.7 3q-.1 1.6-2.4 1.6-1.9 0-2.4-1.4"
        />
        <Path d="M-25-24h50c8 5 11 11 11 20v30c0 8-5 12-13 12h-46c-8 0-13-4-13-12V-4c0-9 3-15 11-20" />
        <Path stroke="#ddc6f9" strokeWidth="3.4" d="M-29-1c0-6 2-10 6-13" />
        <Rect width="58" height="13" x="-29" y="-37" fill="#6a3db8" rx="4" />
      </G>
      <G strokeWidth="1.5" transform="rotate(-12 274.8 -509.8)scale(1.35)">
        <Circle r="14" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-9.2-1.4a9 9 0 0 1 7.8-7.8" />
        <Path
          strokeWidth="1.8"
          d="M0-7.2V7.2m3.9-10Q2.9-5.2 0-5.3c-2.3 0-3.9 1-3.9 2.7 0 3.5 8 1.5 8 5Q3.8 5.2 0 5.3c-2 0-3.6-.9-4-2.4"
        />
      </G>
      <G strokeWidth="1.5" transform="rotate(10 -261.3 1094)scale(1.35)">
        <Circle r="14" fill="#ffd789" />
        <Path stroke="#fff" strokeWidth="1.8" d="M-9.2-1.4a9 9 0 0 1 7.8-7.8" />
        <Path
          strokeWidth="1.8"
          d="M0-7.2V7.2m3.9-10Q2.9-5.2 0-5.3c-2.3 0-3.9 1-3.9 2.7 0 3.5 8 1.5 8 5Q3.8 5.2 0 5.3c-2 0-3.6-.9-4-2.4"
        />
      </G>
      <Path fill="#f1a91b" stroke="none" d="M52 80q2 10 12 12-10 2-12 12-2-10-12-12 10-2 12-12" />
      <Path
        fill="#fff"
        stroke="none"
        d="M254 86q1.6 8.4 10 10-8.4 1.6-10 10-1.6-8.4-10-10 8.4-1.6 10-10"
      />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M244 187q1.4 7.6 9 9-7.6 1.4-9 9-1.4-7.6-9-9 7.6-1.4 9-9"
      />
      <Path fill="#fff" stroke="none" d="M44 188q1.3 6.7 8 8-6.7 1.3-8 8-1.3-6.7-8-8 6.7-1.3 8-8" />
      <Path
        fill="#f1a91b"
        stroke="none"
        d="M150 15q1.1 5.9 7 7-5.9 1.1-7 7-1.1-5.9-7-7 5.9-1.1 7-7"
      />
    </G>
  </>,
);
