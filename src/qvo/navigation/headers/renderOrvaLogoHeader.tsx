import { OrvaLogo } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';

const LogoHeader = () => (
  <Box>
    <OrvaLogo />
  </Box>
);

/** Makes the renderer of a header's title slot with the brand in it. */
export const renderOrvaLogoHeader = () => LogoHeader;
