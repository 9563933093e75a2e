/*
 * Shows a dark outcome page inside a redirect container that is given the SESSION_REVOKED flow.
 * Its one action is labelled with the login text but runs the logout through LogoutButton, so the
 * page itself navigates nowhere: leaving it depends on the navigation flow changing.
 */
import { useTranslation } from 'react-i18next';

import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { NavigationFlow } from '@qvo/navigation/types';

import { LinkOutcome } from './LinkOutcome';
import { LogoutButton } from './LogoutButton';

/** Replaces every screen once the server has revoked the session. */
export function SessionRevokedPage() {
  const { t } = useTranslation('sessionRevoked');
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={NavigationFlow.SESSION_REVOKED}>
      <LinkOutcome
        backgroundColor="dark"
        title={t('title')}
        subtitle={t('description')}
        footer={
          <LogoutButton
            screen="SessionRevokedPage"
            label={t('loginCta')}
            testID="session-revoked-login-button"
          />
        }
      />
    </ForceRedirectContainer>
  );
}
