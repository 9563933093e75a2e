/*
 * Logs that a result was viewed, on mount and again when the error code changes. Two flags in the
 * params choose the event families, and both can fire for one result. In each family no code means
 * success, a code from a known list gets an event of its own, and other codes fall to the generic
 * error.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { MmfPartialSuccessCode } from '@qvo/features/makePayment/MmfPartialSuccessCode';

import { cardErrorCodes } from './feedbackContent';
import type { PaymentFeedback } from './readPaymentFeedback';

const embed = AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;
const mmf = AnalyticsV2.MmfEnforcementEvents;

function getEmbedEvent(error_code?: string) {
  if (!error_code) return embed.CcScreenMakeFirstPaymentSuccessViewedAnalyticsEvent();
  return cardErrorCodes.includes(error_code)
    ? embed.CcScreenMakeFirstPaymentCardErrorViewedAnalyticsEvent({ error_code })
    : embed.CcScreenMakeFirstPaymentGenericErrorViewedAnalyticsEvent();
}

function getEnforcementEvent(error_code?: string) {
  if (!error_code) return mmf.ScreenMmfEnforcementPaymentSuccessViewedAnalyticsEvent();
  // The `<string>` widens the enum's values, so that `includes` accepts an arbitrary code.
  return Object.values<string>(MmfPartialSuccessCode).includes(error_code)
    ? mmf.ScreenMmfEnforcementPaymentPartialSuccessViewedAnalyticsEvent({ error_code })
    : mmf.ScreenMmfEnforcementPaymentGenericErrorViewedAnalyticsEvent({ error_code });
}

export function useFeedbackViewEvents(params: PaymentFeedback) {
  const { logEvent } = useAnalytics();
  const { errorCode } = params;
  const logView = useEffectEvent(() => {
    if (params.isBillsOnboardingEmbed) void logEvent(getEmbedEvent(errorCode));
    if (params.fromMmfEnforcement) void logEvent(getEnforcementEvent(errorCode));
  });
  // Only the code is a dependency; the flags are read from the latest render.
  useEffect(() => logView(), [errorCode]);
}
