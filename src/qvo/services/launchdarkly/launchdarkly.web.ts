/*
 * Imitates the flag client with locally loaded flags. `identify` sets the context and loads the
 * flags, and evaluations read whatever is held at that moment, so before the first load they
 * return the caller's default.
 */
import { recordCall } from '@qvo/analytics/recorder';
import { loadLocalFlags, type LocalFlags } from '@qvo/services/amplitudeExperiment/localFlags';
import { device } from '@qvo/services/device/device';

import type {
  DeviceFacts,
  IdentifyResult,
  LaunchDarklyClient,
  LaunchDarklyContext,
} from './contract';

export function LDClientFactory(_hasObservability = false): LaunchDarklyClient {
  let context: LaunchDarklyContext | undefined;
  let held: LocalFlags = { flags: {}, experiments: {} };
  // Unset until the first `identify`; waiting for initialization before that reports a timeout at
  // once.
  let firstResult: Promise<IdentifyResult> | undefined;

  const identify = async (next: LaunchDarklyContext): Promise<IdentifyResult> => {
    // Set before the load, so `getContext` returns the new context even if loading fails. The
    // flags held earlier then stay in use.
    context = next;
    try {
      held = await loadLocalFlags();
      return { status: 'completed' };
    } catch (error) {
      return { status: 'error', error: error as Error };
    }
  };

  return {
    identify: (next, options) => {
      recordCall('launchdarkly', 'identify', next, options);
      const result = identify(next);
      // Initialization is judged by the first call alone, so a later `identify` does not change
      // its result.
      firstResult ??= result;
      return result;
    },
    // Like the real client, it keeps using its cached flags when the service is unreachable.
    waitForInitialization: async () => ({
      status: (await firstResult)?.status === 'completed' ? 'complete' : 'timeout',
    }),
    getContext: () => context,
    variationDetail: (key, defaultValue) => {
      // A flag takes precedence over an experiment with the same key. Only null and undefined fall
      // through, so a flag set to false or 0 keeps its value.
      const value = held.flags[key] ?? held.experiments[key];
      return value === undefined
        ? { value: defaultValue, reason: { kind: 'ERROR' } }
        : { value, reason: { kind: 'FALLTHROUGH' } };
    },
    track: (event, data) => recordCall('launchdarkly', 'track', event, data),
    flush: async () => ({ result: true }),
    close: async () => recordCall('launchdarkly', 'close'),
  };
}

export const readDeviceFacts = (): DeviceFacts => ({
  os_family: 'android',
  os_version: 'browser',
  os_name: 'Android',
  app_name: 'Orva',
  app_version: device.manifest.version ?? '',
  app_build_number: device.getBuildNumber(),
  app_id: 'browser',
});
