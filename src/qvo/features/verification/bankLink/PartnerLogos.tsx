/*
 * Draws the two logos in a centred row with arrows between them, the second on a round
 * surface-coloured background, for the bank link page to show above its requirements.
 */
import { ArrowsRightLeft, OrvaLogoWithCircle, PlaidLogo } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

export const PartnerLogos = () => (
  <Columns space={stacks.spacing_100} alignX="center" alignY="center">
    <OrvaLogoWithCircle />
    <ArrowsRightLeft />
    <Box background="tokens.surface.default" radius="full" padding={stacks.spacing_50}>
      <PlaidLogo />
    </Box>
  </Columns>
);
