/*
 * Shows a centered text on a colored strip. Text that does not fit is cut off rather than wrapped,
 * so a long one does not make the strip taller.
 */
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/** One line of text on the brand color. */
export const SimpleBanner = ({ text }: { text: string }) => (
  <Box
    paddingX={stacks.spacing_100}
    paddingY={stacks.spacing_50}
    alignX="center"
    background="tokens.surface.brand"
  >
    <Typography type="body.md.bold" numberOfLines={1}>
      {text}
    </Typography>
  </Box>
);

export default SimpleBanner;
