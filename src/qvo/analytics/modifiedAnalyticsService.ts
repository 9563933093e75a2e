/*
 * Wraps an analytics service so that events and screen views pass through the modifier before they
 * are sent. A record that the modifier turns into nothing is dropped without an error. User
 * changes and user properties bypass the modifier.
 */
import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';

import type { AnalyticsEventModifier } from './modifiers/useAnalyticsEventModifier';
import type { AnalyticsService } from './types';

/** Most callers do not await analytics, so a failure must not become an unhandled rejection. */
function mayGoUnhandled(call: Promise<void>): Promise<void> {
  // This marks the rejection as handled, yet the original promise is returned, so a caller that
  // does await it still gets the error.
  call.catch(() => {});
  return call;
}

/** Puts the modifiers in front of a service; without a service nothing can be logged. */
export function modifyAnalyticsServiceWith(
  service: AnalyticsService | undefined,
  modifier: AnalyticsEventModifier,
): AnalyticsService {
  const requireService = () => {
    if (!service) throw new Error('analytics was used outside of an AnalyticsProvider');
    return service;
  };

  const logEvent: AnalyticsService['logEvent'] = async (event, properties) => {
    // Checked inside the async function, so a missing service rejects the promise instead of
    // throwing at the caller, and does so before the modifier runs.
    const sinks = requireService();
    const record =
      typeof event === 'string'
        ? await modifier.logEvent(event, properties)
        : await modifier.logEvent(event);
    if (record) await sinks.logEvent({ event: record.event, properties: record.properties });
  };

  const logScreenView = async (name: string, properties?: AnalyticsProperties) => {
    const sinks = requireService();
    const record = await modifier.logScreenView(name, properties);
    if (record) await sinks.logScreenView(record.event, record.properties);
  };

  // Both are called without the service as `this`, and stay undefined where the service does not
  // offer them.
  const { onUserChanged, setUserProperty } = service ?? {};
  return {
    onUserChanged: onUserChanged && ((change) => mayGoUnhandled(onUserChanged(change))),
    setUserProperty:
      setUserProperty && ((name, value) => mayGoUnhandled(setUserProperty(name, value))),
    logEvent: (event, properties) => mayGoUnhandled(logEvent(event, properties)),
    logScreenView: (name, properties) => mayGoUnhandled(logScreenView(name, properties)),
  };
}
