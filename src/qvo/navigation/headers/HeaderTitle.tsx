import type { ReactNode } from 'react';

import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

// Android's header is 56 px high and never grows, so two lines have to fit in that.
const LINE_HEIGHT = 25;
const LARGEST_FONT_SCALE = 1.1;

interface Props {
  children: ReactNode;
  /** A second line, centered below the first. */
  subtitle?: string;
}

/** The title of a page, beside the button on the left of its header. */
export const HeaderTitle = ({ children, subtitle }: Props) => (
  <Box marginLeft={getTheme().spacing.stacks.spacing_100} alignX={subtitle ? 'center' : undefined}>
    <Typography
      type="page.title"
      numberOfLines={2}
      maxFontSizeMultiplier={LARGEST_FONT_SCALE}
      style={{ lineHeight: LINE_HEIGHT }}
    >
      {children}
    </Typography>
    {subtitle ? (
      <Typography type="label.sm" color="tokens.text.subdued">
        {subtitle}
      </Typography>
    ) : null}
  </Box>
);
