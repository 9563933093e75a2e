/*
 * Shows a spinner, a title and a text in the vertical middle of a light page. It takes no props
 * and has no button or timer, so whatever puts it on the screen must also take it away.
 */
import { useTranslation } from 'react-i18next';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';

/** Stands between a payment and the challenge of the card's bank. */
export function AuthorizationNeededScreen() {
  const { t } = useTranslation('authorizationNeeded');
  return (
    <Page backgroundColor="lighter" alignY="center" testID="authorization-needed-screen">
      <Stack space={6} align="left" padding={6}>
        <LoadingSpinner size="sm" color="light" testID="authorization-needed-loading-spinner" />
        <Typography type="hero.lg">{t('title')}</Typography>
        <Typography testID="authorization-needed-body">{t('body')}</Typography>
      </Stack>
    </Page>
  );
}
