/*
 * A button that ends the OAuth flow through `useLeaveOAuth`, shared by the invalid-connection page
 * and the consent screen's failure states.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';

import { useLeaveOAuth } from './useLeaveOAuth';

export function CloseOAuthButton() {
  const { t } = useTranslation('oauthInvalidConnection');
  return <Button label={t('closeCta')} onPress={useLeaveOAuth()} testID="oauth-close-button" />;
}
