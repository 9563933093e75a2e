import type { ReactNode } from 'react';

import { Typography } from '@qvo/design-system/theme/Typography';

// Android's header is 56 px high and never grows, so two lines have to fit in that.
const LINE_HEIGHT = 25;
const LARGEST_FONT_SCALE = 1.1;

export const HeaderTitle = ({ children }: { children: ReactNode }) => (
  <Typography
    type="page.title"
    numberOfLines={2}
    maxFontSizeMultiplier={LARGEST_FONT_SCALE}
    style={{ lineHeight: LINE_HEIGHT }}
  >
    {children}
  </Typography>
);
