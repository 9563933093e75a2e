/*
 * Fetches experiment variants through the Amplitude SDK and turns its silent failures into
 * rejections. A fetch waits briefly for the analytics device id, lets the SDK send through a
 * wrapped HTTP client, then reads the outcome that the wrapper left in `failure`. Two counters
 * deal with overlap: endWithLatest settles the callers together, and the wrapper discards answers
 * to requests that a newer one has overtaken.
 */
import {
  Defaults,
  Experiment,
  type ExperimentConfig,
} from '@amplitude/experiment-react-native-client';

import { analyticsDeviceId } from '@qvo/analytics/deviceId';
import { buildConfig } from '@qvo/config/buildConfig';

import { ExperimentationClientFactory as createStandIn } from './amplitudeExperiment.web';
import type { AmplitudeExperimentClient, ExperimentUser, ExperimentUserProvider } from './contract';
import { endWithLatest } from './endWithLatest';

declare module '@qvo/config/buildConfig' {
  interface BuildConfig {
    /** The URL on our own domain that flags are fetched through. */
    EXPERIMENT_SERVER_URL?: string;
  }
}

type HttpClient = NonNullable<ExperimentConfig['httpClient']>;

const DEVICE_ID_TIMEOUT_IN_MS = 2000;

/** The SDK drops such a response and does not retry. */
const OVERTAKEN = { status: 400, body: '' };

/** Like the SDK's, there is one per process, and Android can mount the app in it again. */
let client: AmplitudeExperimentClient | undefined;
/**
 * Replaced on each factory call, because the single client outlives the mount that created it and
 * must ask the current provider for the user.
 */
let latestUserProvider: ExperimentUserProvider;

export const ExperimentationClientFactory = (
  userProvider: ExperimentUserProvider,
): AmplitudeExperimentClient => {
  const deploymentKey = buildConfig.AMPLITUDE_DEPLOYMENT_KEY?.native;
  if (!deploymentKey) return createStandIn(userProvider);
  latestUserProvider = userProvider;
  return (client ??= createClient(deploymentKey));
};

function createClient(deploymentKey: string): AmplitudeExperimentClient {
  // The SDK's own fetch never fails, so its requests are watched.
  let newestRequest = 0;
  let failure: unknown;
  const sender = Defaults.httpClient as HttpClient;
  const httpClient: HttpClient = {
    request: async (...request) => {
      // If request 2 starts while 1 is pending, 1 ends as OVERTAKEN whether it succeeds or throws,
      // and it leaves the `failure` of 2 untouched.
      const own = ++newestRequest;
      try {
        const response = await sender.request(...request);
        if (own !== newestRequest) return OVERTAKEN;
        failure = response.status === 200 ? undefined : new Error(`status ${response.status}`);
        return response;
      } catch (error) {
        if (own !== newestRequest) return OVERTAKEN;
        failure = error;
        throw error;
      }
    },
  };

  const startSdk = () =>
    Experiment.initializeWithAmplitudeAnalytics(deploymentKey, {
      serverUrl: buildConfig.EXPERIMENT_SERVER_URL,
      automaticExposureTracking: true,
      httpClient,
      // Given a provider, the SDK no longer adds the device id itself.
      userProvider: {
        getUser: async () => ({
          ...(await latestUserProvider.getUser()),
          device_id: analyticsDeviceId.get(),
        }),
      },
    });
  let sdk: ReturnType<typeof startSdk> | undefined;

  return {
    fetch: endWithLatest(async (user: ExperimentUser, isLatest) => {
      sdk ??= startSdk();
      await waitForDeviceId();
      // A newer call that began during the wait will settle this caller too, so nothing needs to
      // be sent here.
      if (!isLatest()) return;
      // Assumes the worst until the wrapper overwrites it. If the SDK returns without making a
      // request, this error remains and the fetch rejects.
      failure = new Error('the request was never sent');
      await sdk.fetch(user);
      if (failure) throw failure;
    }),
    // The SDK starts with the first fetch; until then each key reads as an empty variant.
    variant: (key) => sdk?.variant(key) ?? {},
  };
}

function waitForDeviceId(): Promise<void> {
  if (analyticsDeviceId.get()) return Promise.resolve();
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timeout);
      stopObserving();
      resolve();
    };
    // Whichever comes first, the id or the timeout, cleans up the other. After the timeout the
    // fetch goes ahead without an id.
    const timeout = setTimeout(end, DEVICE_ID_TIMEOUT_IN_MS);
    const stopObserving = analyticsDeviceId.observe((deviceId) => {
      if (deviceId) end();
    });
  });
}
