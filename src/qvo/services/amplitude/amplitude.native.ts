/*
 * Adapts Amplitude's React Native SDK to the app's client contract. With an API key the factory
 * wraps a new SDK instance; without one it returns the recording client of the web module, so
 * callers need no check for a key. User properties travel as identify calls and events as track
 * calls, all on the same instance.
 */
import { createInstance, Identify } from '@amplitude/analytics-react-native';

import { getLogger } from '@qvo/utils/logger';

import { createAmplitudeClient as createStandIn } from './amplitude.web';
import { API_KEY, SERVER_URL } from './config';
import type { AmplitudeClient } from './contract';

type PropertyValue = Parameters<Identify['set']>[1];

const logger = getLogger('amplitude');

export const createAmplitudeClient = (): AmplitudeClient =>
  API_KEY ? createClient(API_KEY) : createStandIn();

function createClient(apiKey: string): AmplitudeClient {
  const sdk = createInstance();
  return {
    // A failed start is logged and swallowed here, so a caller that awaits it carries on either
    // way.
    start: () =>
      sdk
        .init(apiKey, undefined, { serverUrl: SERVER_URL, disableCookies: true })
        .promise.catch((error) => logger.warn('the client failed to start', undefined, error)),
    getDeviceId: () => sdk.getDeviceId(),
    setDeviceId: (deviceId) => sdk.setDeviceId(deviceId),
    setUserId: (userId) => sdk.setUserId(userId),
    setUserProperty: (name, value) => {
      sdk.identify(new Identify().set(name, value as PropertyValue));
    },
    setUserPropertyOnce: (name, value) => {
      sdk.identify(new Identify().setOnce(name, value as PropertyValue));
    },
    track: (event, properties) => {
      sdk.track(event, properties);
    },
    add: (plugin) => {
      sdk.add(plugin);
    },
  };
}
