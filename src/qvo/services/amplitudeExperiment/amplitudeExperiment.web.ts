/*
 * Serves variants from the local flags instead of the SDK. A fetch records the call and replaces
 * the held flags as a whole, and reads look only at what is held, so before the first fetch they
 * find nothing.
 */
import { recordCall } from '@qvo/analytics/recorder';

import type {
  AmplitudeExperimentClient,
  ExperimentUser,
  ExperimentUserProvider,
  ExperimentVariant,
} from './contract';
import { endWithLatest } from './endWithLatest';
import { loadLocalFlags, type LocalFlags } from './localFlags';

export function ExperimentationClientFactory(
  _userProvider: ExperimentUserProvider,
): AmplitudeExperimentClient {
  let held: LocalFlags = { flags: {}, experiments: {} };

  const read = (key: string): ExperimentVariant => {
    const flag = held.flags[key];
    // Flags take precedence over experiments of the same key. A flag of `true` reads as "on"
    // without a payload, `{ limit: 3 }` as "on" with that object, and `false` as "off".
    if (flag === undefined) return { value: held.experiments[key] };
    return { value: flag ? 'on' : 'off', payload: typeof flag === 'object' ? flag : undefined };
  };

  return {
    fetch: endWithLatest(async (user: ExperimentUser, isLatest) => {
      recordCall('amplitudeExperiment', 'fetch', user);
      const loaded = await loadLocalFlags();
      if (isLatest()) held = loaded;
    }),
    variant: read,
  };
}
