import { useTranslation } from 'react-i18next';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

/** Shown while the biller waits for the user's approval outside the app. */
export function BillerAuthRequestContent({ billerName }: { billerName?: string }) {
  const { t } = useTranslation('billerAuthRequest');
  return (
    <Stack space={6} align="center" paddingTop={8}>
      <LoadingSpinner size="md" color="dark" />
      <Typography type="page.title" align="center">
        {t('header', { providerName: billerName })}
      </Typography>
      <Typography align="center">
        <Trans t={t} i18nKey="body" components={{ bold: <Typography type="body.bold" /> }} />
      </Typography>
    </Stack>
  );
}
