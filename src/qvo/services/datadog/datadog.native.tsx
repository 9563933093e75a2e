import {
  DatadogProvider,
  DatadogProviderConfiguration,
  DdLogs,
  DdRum,
  DdSdkReactNative,
  TrackingConsent,
} from '@datadog/mobile-react-native';
import {
  ImagePrivacyLevel,
  SessionReplay,
  SessionReplayView,
  TextAndInputPrivacyLevel,
  TouchPrivacyLevel,
} from '@datadog/mobile-react-native-session-replay';
import { useState } from 'react';

import { buildConfig } from '@qvo/config/buildConfig';

import type { DatadogService, MonitoringProviderProps } from './contract';
import { datadog as standIn } from './datadog.web';

const {
  DATADOG_CLIENT_TOKEN: clientToken,
  DATADOG_ENV: env = '',
  DATADOG_APPLICATION_ID: applicationId = '',
  DATADOG_SERVICE_NAME: service,
} = buildConfig;

const createDatadogConfig = (token: string, sessionSampleRate: number) =>
  new DatadogProviderConfiguration(token, env, TrackingConsent.GRANTED, {
    service,
    logsConfiguration: {},
    rumConfiguration: {
      applicationId,
      trackInteractions: false,
      trackResources: true,
      // Expo's fetch does not go through XMLHttpRequest.
      trackFetchResources: true,
      trackErrors: true,
      nativeCrashReportEnabled: true,
      sessionSampleRate,
    },
  });

/** Monitoring must never break the app, and has no log of its own to report to. */
async function quietly(call: () => Promise<unknown>): Promise<void> {
  try {
    // Made inside the try, so an error thrown before there is a promise is dropped as well.
    await call();
  } catch {
    // Nothing can be done about it here.
  }
}

/** The SDK records whole URLs, and a query can hold an address. */
function leaveQueriesOut() {
  // Taken before the assignment; looked up later, it would be the replacement calling itself.
  const { startResource } = DdRum;
  // A URL ending in /search?address=1 is passed on ending in /search.
  DdRum.startResource = (key, method, url, ...rest) =>
    startResource(key, method, url.replace(/\?.*/, ''), ...rest);
}

function createDatadogService(token: string): DatadogService {
  leaveQueriesOut();

  function Provider({ sessionSampleRate, onInitialized }: MonitoringProviderProps) {
    // Built once by the state initializer, so a later sample rate does not produce a second
    // configuration.
    const [configuration] = useState(() => createDatadogConfig(token, sessionSampleRate));
    return <DatadogProvider configuration={configuration} onInitialization={onInitialized} />;
  }

  return {
    Provider,
    startView: (key, name) => void quietly(() => DdRum.startView(key, name)),
    // The level is also the name of the DdLogs method to call.
    log: (level, message, attributes) => void quietly(() => DdLogs[level](message, attributes)),
    // Only an undefined ID clears the user, as in setUser({}).
    setUser: ({ id }) =>
      quietly(() =>
        id === undefined ? DdSdkReactNative.clearUserInfo() : DdSdkReactNative.setUserInfo({ id }),
      ),
    enableSessionReplay: (replaySampleRate) =>
      void quietly(() =>
        SessionReplay.enable({
          replaySampleRate,
          imagePrivacyLevel: ImagePrivacyLevel.MASK_NON_BUNDLED_ONLY,
          touchPrivacyLevel: TouchPrivacyLevel.SHOW,
          textAndInputPrivacyLevel: TextAndInputPrivacyLevel.MASK_ALL_INPUTS,
        }),
      ),
    MaskAll: SessionReplayView.MaskAll,
  };
}

export const datadog: DatadogService = clientToken ? createDatadogService(clientToken) : standIn;
