import { OrvaLogo } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';

const LogoHeader = () => (
  <Box>
    <OrvaLogo />
  </Box>
);

/** Creates the renderer for a header title that shows the logo. */
export const renderOrvaLogoHeader = () => LogoHeader;
