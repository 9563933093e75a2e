/*
 * Gives a component a stable callback that logs the support click together with the current
 * onboarding flow, then opens the support link.
 */
import { Analytics } from '@varno/analytics';
import { useCallback } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { openUrl } from './openUrl';
import { OrvaLink } from './orvaLink';

/** Opens the support page. It also works outside the app's providers. */
export function useContactSupport(): () => void {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();

  return useCallback(() => {
    // `void` discards the result, so the link opens without waiting for the logging.
    void logEvent(Analytics.Events.CONTACT_SUPPORT_CTA_CLICKED, { flow });
    openUrl(OrvaLink.CONTACT_SUPPORT);
  }, [logEvent, flow]);
}
