import type { AnalyticsService } from './types';

/**
 * Sends every call to all sinks in parallel. A failing sink fails the call, but never another sink.
 */
export function createCombinedAnalyticsServiceFrom(
  sinks: readonly AnalyticsService[],
): Required<AnalyticsService> {
  const startAll = async (start: (sink: AnalyticsService) => Promise<void> | undefined) => {
    await Promise.all(sinks.map(async (sink) => start(sink)));
  };

  return {
    onUserChanged: (change) => startAll((sink) => sink.onUserChanged?.(change)),
    setUserProperty: (name, value) => startAll((sink) => sink.setUserProperty?.(name, value)),
    logEvent: (event, properties) => startAll((sink) => sink.logEvent(event, properties)),
    logScreenView: (name, properties) => startAll((sink) => sink.logScreenView(name, properties)),
  };
}
