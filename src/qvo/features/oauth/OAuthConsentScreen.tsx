/*
 * Asks the user to allow or deny another app's request, and explains when there is no request or
 * the answer failed. `useOAuthConsent` owns the status, the request and both actions; the code
 * here only picks a view. The early returns leave 'asking' as the one status that shows the two
 * buttons. Every view except the spinner shares the `ConsentPage` frame.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';

import { CloseOAuthButton } from './CloseOAuthButton';
import { useOAuthConsent } from './useOAuthConsent';

export function OAuthConsentScreen() {
  const { t } = useTranslation('oauthConsent');
  const { status, params, allow, deny } = useOAuthConsent();

  if (status === 'missing_params') {
    return (
      <ConsentPage
        title={t('missingContextTitle')}
        description={t('missingContextDescription')}
        footer={<CloseOAuthButton />}
      />
    );
  }
  if (status === 'error') {
    return (
      <ConsentPage
        title={t('errorTitle')}
        description={t('errorDescription')}
        footer={<CloseOAuthButton />}
      />
    );
  }
  // Testing for 'asking' rather than for the busy states means that a status added to the hook
  // later gets the spinner, not the buttons.
  if (status !== 'asking') return <FullScreenLoadingSpinner />;

  // Scopes are separated by spaces. 'profile  payments' with two spaces splits into 'profile', ''
  // and 'payments', and the filter drops the empty entry, which would otherwise be a blank row.
  const scopes = params?.scope.split(' ').filter(Boolean);
  return (
    <ConsentPage
      title={t('requestTitle', { clientId: params?.clientId })}
      description={t('requestDescription')}
      footer={
        <Stack space={4}>
          <Button label={t('allow')} onPress={allow} testID="oauth-consent-allow" />
          <Button label={t('deny')} color="secondary" onPress={deny} testID="oauth-consent-deny" />
        </Stack>
      }
    >
      <Stack space={2} testID="oauth-consent-scopes">
        {scopes?.map((scope) => (
          <Typography key={scope} type="header.sm">
            {scope}
          </Typography>
        ))}
      </Stack>
    </ConsentPage>
  );
}

interface ConsentPageProps {
  title: string;
  description: string;
  /**
   * Filled only while asking, with the list of scopes; the failure views leave it out.
   */
  children?: ReactNode;
  footer: ReactNode;
}

/**
 * Being a `const`, it has no value until the module has loaded. The screen above can still use it,
 * since it does so only when rendering.
 */
const ConsentPage = ({ title, description, children, footer }: ConsentPageProps) => (
  <Page backgroundColor="dark">
    <Page.Content>
      <Stack space={6}>
        <Typography type="page.title">{title}</Typography>
        <Typography color="tokens.text.subdued">{description}</Typography>
        {children}
      </Stack>
    </Page.Content>
    <Page.Footer backgroundColor="dark">{footer}</Page.Footer>
  </Page>
);
