/*
 * Hands back one function that sends the analytics calls for an accepted offer, each started
 * without waiting for the one before. The sign-up completion event goes out only during
 * onboarding.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { attempt } from './useAcceptance';

/**
 * The pattern counts 19 characters, so slicing 2030-01-02T03:04:05.678Z leaves
 * 2030-01-02T03:04:05. The time stays in UTC, though the Z is cut off.
 */
const TIMESTAMP_LENGTH = 'yyyy-MM-ddTHH:mm:ss'.length;

/** Reports an accepted offer to analytics. One failed call does not stop the others. */
export function useReportAcceptance() {
  const { logEvent, setUserProperty } = useAnalytics();
  const { userOnboardingFlow: flow, isOnboarding } = useUserOnboardingFlow();
  const { trackSignUpCompleted } = useOnboardingFunnelEvents({
    resolveBillAmount: true,
    resolvePaymentMethod: true,
  });

  return ({ autopay }: { autopay: boolean }) => {
    const now = new Date().toISOString().slice(0, TIMESTAMP_LENGTH);
    void attempt(() => logEvent(Analytics.Events.ACCEPT_OFFER_SUCCESS, { flow, autopay }));
    void attempt(() =>
      setUserProperty?.(Analytics.UserProperties.ONBOARDING_COMPLETION_TIMESTAMP, now),
    );
    if (isOnboarding) void attempt(trackSignUpCompleted);
  };
}
