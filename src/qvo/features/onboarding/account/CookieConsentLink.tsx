/*
 * Shows a link that opens the cookie consent prompt, or nothing. Both conditions must hold: the
 * consent manager is ready and the experiment variant is Treatment.
 */
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import {
  useExperiment,
  WebPromptCookieConsentBannerExperiment,
  WebPromptCookieConsentBannerExperimentVariantValue,
} from '@qvo/experimentation';
import { useConsentManagementDelegate } from '@qvo/analytics/useConsentManagement';

export function CookieConsentLink() {
  const { t } = useTranslation('createAccount');
  const { status, prompt } = useConsentManagementDelegate();
  const variant = useExperiment(WebPromptCookieConsentBannerExperiment);
  const isOffered = variant === WebPromptCookieConsentBannerExperimentVariantValue.Treatment;

  // Comes after all the hooks, so their order stays the same when the status changes between
  // renders.
  if (status !== 'ready' || !isOffered) return null;
  return (
    <LinkText onPress={() => void prompt()} testID="create-account-cookie-consent-link">
      {t('cookieConsent.link')}
    </LinkText>
  );
}
