/*
 * Adapts the Amplitude client to the analytics service interface. The client is usable from the
 * first render, so the service is too, and its identity changes only with the client.
 */
import { Analytics } from '@varno/analytics/Analytics';
import { useMemo } from 'react';

import type { AnalyticsService } from '../types';
import { type AmplitudeInitializedHandler, useAmplitudeClient } from './useAmplitudeClient';
import { UseAmplitudePluginsConfiguration } from './UseAmplitudePluginsConfiguration';

const SET_ONCE_PROPERTIES: readonly string[] = [
  Analytics.UserProperties.ONBOARDING_STARTED_TIMESTAMP,
  Analytics.UserProperties.ONBOARDING_COMPLETION_TIMESTAMP,
];

/**
 * Placed first in the list of handlers, so waiting plugins are added before the caller's handlers
 * run. Running again is harmless, since the queue is empty by then.
 */
const handOverPlugins: AmplitudeInitializedHandler = (client) =>
  UseAmplitudePluginsConfiguration.setAddPlugin(client.add);

interface Options {
  onAmplitudeInitializedHandlers: readonly AmplitudeInitializedHandler[];
}

export function useAmplitudeAnalyticsService({ onAmplitudeInitializedHandlers }: Options) {
  const client = useAmplitudeClient([handOverPlugins, ...onAmplitudeInitializedHandlers]);

  return useMemo<AnalyticsService>(
    () => ({
      // Without a user the id is undefined.
      onUserChanged: async ({ user }) => client.setUserId(user?.id),
      // The two onboarding timestamps take the set-once call; other names take the ordinary one.
      setUserProperty: async (name, value) =>
        SET_ONCE_PROPERTIES.includes(name)
          ? client.setUserPropertyOnce(name, value)
          : client.setUserProperty(name, value),
      logEvent: async (event, properties) =>
        typeof event === 'string'
          ? client.track(event, properties)
          : client.track(event.event, event.properties),
      logScreenView: async (name, properties) => client.track(name, properties),
    }),
    [client],
  );
}
