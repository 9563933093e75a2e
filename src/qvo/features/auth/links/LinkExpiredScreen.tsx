import { useTranslation } from 'react-i18next';

import { LinkOutcome } from './LinkOutcome';
import { LogoutButton } from './LogoutButton';

/** A sign-out ends whatever waited for the link, so the user can ask for another one. */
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
