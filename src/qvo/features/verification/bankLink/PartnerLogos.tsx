import { ArrowsRightLeft, OrvaLogoWithCircle, PlaidLogo } from '@qvo/assets/icons';
import { Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

/** The app and the bank link, joined by arrows. */
export const PartnerLogos = () => (
  <Columns space={stacks.spacing_100} alignX="center" alignY="center">
    <OrvaLogoWithCircle />
    <ArrowsRightLeft />
    <PlaidLogo />
  </Columns>
);
