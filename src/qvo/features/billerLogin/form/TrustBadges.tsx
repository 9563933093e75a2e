import { useTranslation } from 'react-i18next';

import { BBBAccreditedImage, LockClosedIcon } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Typography } from '@qvo/design-system/theme/Typography';

export function TrustBadges() {
  const { t } = useTranslation('whiteLabelLogin', { keyPrefix: 'trustIndicators' });
  return (
    <Box direction="row" gap={4} alignX="center" alignY="center">
      <Typography type="label.sm" color="tokens.text.subdued" align="center">
        {t('trustedByRenters')}
      </Typography>
      <BBBAccreditedImage width={98} height={34} />
      <Box direction="row" gap={1} alignY="center">
        <LockClosedIcon />
        <Typography type="label.sm" color="tokens.text.subdued">
          {t('bankLevelEncryption')}
        </Typography>
      </Box>
    </Box>
  );
}
