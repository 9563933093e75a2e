import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import type { PortalWebPageProps } from './contract';

/** Rent portals refuse to be framed, so the browser only shows the URL. */
export function PortalWebPage({ url, testID }: PortalWebPageProps) {
  return (
    <Box
      sizing="fluid"
      alignX="center"
      alignY="center"
      padding={getTheme().spacing.stacks.spacing_100}
      testID={testID}
    >
      <Typography align="center">{url}</Typography>
    </Box>
  );
}
