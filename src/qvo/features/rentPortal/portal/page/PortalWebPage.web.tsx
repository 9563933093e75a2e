import { Box } from '@qvo/design-system/layout/Box';
import { Typography } from '@qvo/design-system/theme/Typography';

import type { PortalWebPageProps } from './contract';

/** Rent portals do not let other sites frame them, so the browser only names the page. */
export function PortalWebPage({ url, testID }: PortalWebPageProps) {
  return (
    <Box sizing="fluid" alignX="center" alignY="center" padding={4} testID={testID}>
      <Typography align="center">{url}</Typography>
    </Box>
  );
}
