import { ArrowsRightLeft, OrvaLogo } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { BillerImage } from '@qvo/features/bills/BillerImage';

const LOGO_SIZE = 80;

/** The biller's logo and ours, joined by two arrows. */
const ProviderIcon = ({ providerImageUrl }: { providerImageUrl?: string }) => (
  <Box direction="row" gap={4} alignX="center" alignY="center">
    {providerImageUrl ? <BillerImage imageUrl={providerImageUrl} size={LOGO_SIZE} /> : null}
    <ArrowsRightLeft />
    <Box
      width={LOGO_SIZE}
      height={LOGO_SIZE}
      radius="full"
      border="tokens.border.subdued"
      alignX="center"
      alignY="center"
    >
      <OrvaLogo width={56} />
    </Box>
  </Box>
);

export const BillerHeader = ({ imageUrl }: { imageUrl?: string }) => (
  <Box testID="biller-header">
    <ProviderIcon providerImageUrl={imageUrl} />
  </Box>
);
