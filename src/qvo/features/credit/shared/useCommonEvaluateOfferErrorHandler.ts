/*
 * Supplies a callback that sends the same details of a failed evaluation to the log and to
 * analytics, including the user's onboarding flow.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OrvaError } from '@qvo/providers/api/errors';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useCommonEvaluateOfferErrorHandler');

/** Logs a failed evaluation. The screen decides what the user sees. */
export function useCommonEvaluateOfferErrorHandler() {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();

  return (error: Error) => {
    // Only an OrvaError contributes a code. For other errors the spread of false adds nothing, so
    // the key is absent rather than undefined.
    const properties = {
      message: error.message,
      flow,
      ...(error instanceof OrvaError && { code: error.code }),
    };
    logger.error('evaluateOffer - onError', properties, error);
    void logEvent(Analytics.Events.SOFT_CREDIT_CHECK_ERROR_MODAL, properties);
  };
}
