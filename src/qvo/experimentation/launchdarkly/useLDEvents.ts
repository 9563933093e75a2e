/*
 * Turns a flag evaluation into an analytics event. toExposureProperties flattens the answer and
 * the device and user members, with objects written as JSON text, and the hook's callback logs the
 * result through the latest analytics object.
 */
import { LaunchdarklyWrapperEvents } from '@varno/analytics/events/LaunchdarklyWrapperEvents';
import { useCallback, useEffect, useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import type { EvaluationDetail, LaunchDarklyContext } from '@qvo/services/launchdarkly/contract';

import { extractKnownContextKinds } from './contexts';

function toVariant(value: unknown): boolean | number | string {
  if (typeof value === 'boolean' || typeof value === 'number') return value;
  // Strings pass unchanged, and null becomes 'null'.
  if (typeof value !== 'object' || value === null) return String(value);
  // JSON.stringify throws on circular objects, which then fall back to String.
  try {
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

export function toExposureProperties(
  context: LaunchDarklyContext | undefined,
  flagKey: string,
  { value, reason }: EvaluationDetail,
) {
  const { device, user } = extractKnownContextKinds(context);
  // Missing parts leave no key behind. inExperiment is tested against undefined so that false is
  // still sent.
  return {
    flagKey,
    variant: toVariant(value),
    ...(device && { device_context_attributes: JSON.stringify(device) }),
    ...(user && { user_context_attributes: JSON.stringify(user) }),
    ...(reason?.kind && { reason: reason.kind }),
    ...(reason?.inExperiment !== undefined && { inExperiment: reason.inExperiment }),
  };
}

/** Logs flag exposures through a stable callback. */
export function useLDEvents() {
  const analytics = useAnalytics();
  // The ref lets the callback stay the same while analytics changes. The service takes the
  // callback just once, so one that closed over analytics would go on using the first object.
  const latest = useRef(analytics);
  useEffect(() => {
    latest.current = analytics;
  }, [analytics]);

  const logVariationDetail = useCallback(
    (context: LaunchDarklyContext | undefined, flagKey: string, detail: EvaluationDetail) => {
      const { LaunchdarklyFlagExposureAnalyticsEvent } = LaunchdarklyWrapperEvents;
      void latest.current.logEvent(
        LaunchdarklyFlagExposureAnalyticsEvent(toExposureProperties(context, flagKey, detail)),
      );
    },
    [],
  );
  return { logVariationDetail };
}
