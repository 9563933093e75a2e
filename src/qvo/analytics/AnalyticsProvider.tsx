/*
 * Builds the list of sinks and hands it to the context provider, which merges them into the one
 * service that screens use. The Amplitude and Singular sinks come from hooks, the others are
 * constants, and an addon service goes last. The device id takes another path: it leaves the
 * Amplitude client through a handler and lands in a module store.
 */
import { type ReactNode, useMemo } from 'react';

import type { AmplitudeClient } from '@qvo/services/amplitude/contract';

import { AnalyticsProvider as AnalyticsContextProvider } from './AnalyticsContext';
import { useAnalyticsDeviceIdSetter } from './deviceId';
import { FirebaseAnalyticsService } from './sinks/FirebaseAnalyticsService';
import { LaunchDarklyTrackAnalyticsService } from './sinks/LaunchDarklyTrackAnalyticsService';
import { LogAnalyticsService } from './sinks/LogAnalyticsService';
import { useAmplitudeAnalyticsService } from './sinks/useAmplitudeAnalyticsService';
import { useSingularAnalyticsService } from './sinks/useSingularAnalyticsService';
import type { AnalyticsService } from './types';

export { useAnalyticsDeviceId } from './deviceId';
export { useAnalytics } from './useAnalytics';

interface Props {
  /** An extra service that receives every event. */
  addonService?: AnalyticsService;
  children?: ReactNode;
}

export default function AnalyticsProvider({ addonService, children }: Props) {
  const setDeviceId = useAnalyticsDeviceIdSetter();
  const singular = useSingularAnalyticsService();
  // Readers of useAnalyticsDeviceId follow that store, so a new id does not change the services or
  // the context.
  const publishDeviceId = (client: AmplitudeClient) => setDeviceId(client.getDeviceId());
  const amplitude = useAmplitudeAnalyticsService({
    onAmplitudeInitializedHandlers: [publishDeviceId],
  });

  // Without the memo each render would pass a new array, and the combined service would be rebuilt
  // for all its consumers.
  const services = useMemo(
    () => [
      amplitude,
      FirebaseAnalyticsService,
      singular,
      LogAnalyticsService,
      LaunchDarklyTrackAnalyticsService,
      ...(addonService ? [addonService] : []),
    ],
    [amplitude, singular, addonService],
  );

  return <AnalyticsContextProvider services={services}>{children}</AnalyticsContextProvider>;
}
