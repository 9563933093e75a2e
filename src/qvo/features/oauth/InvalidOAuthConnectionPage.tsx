/*
 * A static end point for an authorization link that can't be used: an icon, a title, an
 * explanation and a footer with the close button. It takes no props and doesn't say which check
 * failed, so the same page serves a link that lacks parameters and one that was turned down.
 */
import { useTranslation } from 'react-i18next';

import { BellWithWarning } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';

import { CloseOAuthButton } from './CloseOAuthButton';

/** Shown when the server rejects the authorization request. */
export function InvalidOAuthConnectionPage() {
  // The close button reads its label from this same namespace.
  const { t } = useTranslation('oauthInvalidConnection');
  return (
    <Page backgroundColor="dark" testID="invalid-oauth-connection-page">
      <Page.Content>
        <Stack space={6} align="center">
          <BellWithWarning width={150} height={100} testID="invalid-oauth-connection-icon" />
          <Typography type="hero.lg" align="center" testID="invalid-oauth-connection-title">
            {t('title')}
          </Typography>
          <Typography align="center" testID="invalid-oauth-connection-description">
            {t('description')}
          </Typography>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <CloseOAuthButton />
      </Page.Footer>
    </Page>
  );
}
