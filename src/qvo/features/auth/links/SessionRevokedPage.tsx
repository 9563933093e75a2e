import { useTranslation } from 'react-i18next';

import { LinkOutcome } from './LinkOutcome';
import { LogoutButton } from './LogoutButton';

/** Replaces every screen once the server has revoked the session. */
export function SessionRevokedPage() {
  const { t } = useTranslation('sessionRevoked');
  return (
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
  );
}
