import { useTranslation } from 'react-i18next';

import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/** Shown instead of data that failed to load, so a failure never reads as "you have nothing". */
export function LoadErrorMessage() {
  const { t } = useTranslation('paymentSettings');
  return (
    <Box paddingY={stacks.spacing_200} paddingX={stacks.spacing_100} testID="load-error">
      <Typography align="center" color="tokens.text.subdued">
        {t('errorLoading')}
      </Typography>
    </Box>
  );
}
