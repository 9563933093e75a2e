import { useTranslation } from 'react-i18next';

import { LinkOutcome } from './LinkOutcome';
import { LogoutButton } from './LogoutButton';

/** Signing out clears the pending step-up, so the user can request a new link. */
export function LinkExpiredScreen() {
  const { t } = useTranslation('authLinkExpired');
  return (
    <LinkOutcome
      testID="link-expired"
      title={t('title')}
      subtitle={t('subtitle')}
      footer={
        <LogoutButton
          screen="LinkExpiredScreen"
          label={t('goToLogin')}
          testID="link-expired-go-to-login-button"
        />
      }
    />
  );
}
