/*
 * Stands in for the analytics SDK by passing calls to the recorder under the name "amplitude". The
 * device id is the only state, held separately by each client.
 */
import { recordCall } from '@qvo/analytics/recorder';

import type { AmplitudeClient } from './contract';

export function createAmplitudeClient(): AmplitudeClient {
  let deviceId: string | undefined;
  const record =
    (call: string) =>
    (...args: unknown[]) =>
      recordCall('amplitude', call, ...args);

  return {
    start: async () => {
      // An id that was set before the start is kept.
      deviceId ??= 'local-device';
    },
    getDeviceId: () => deviceId,
    setDeviceId: (id) => {
      deviceId = id;
    },
    setUserId: record('setUserId'),
    setUserProperty: record('setUserProperty'),
    setUserPropertyOnce: record('setUserPropertyOnce'),
    track: record('track'),
    add: record('add'),
  };
}
