/*
 * Persists developer overrides of feature flags and experiments as maps from a name to its forced
 * value. Both exported hooks build on one generic map and rename its functions. An undefined entry
 * means no override, so false and null remain usable as forced values. Each change stores a whole
 * new map.
 */
import { useMemo } from 'react';

import { ENABLE_DEV_MENU } from '@qvo/config/environment';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentObjectState } from '@qvo/utils/storage/usePersistentState';

import type { ExperimentDefinition } from './ExperimentationService';

type OverrideMap<Value> = Readonly<Record<string, Value | undefined>>;

/**
 * One shared object, so an empty map keeps its identity between renders and the memo below holds.
 */
const NO_OVERRIDES: OverrideMap<never> = {};

function useOverrideMap<Value>(hookName: string, key: PersistKey) {
  // Rests on a module constant, so throwing before the hooks doesn't change their order between
  // renders.
  if (!ENABLE_DEV_MENU) throw new Error(`${hookName} can only be used in development`);

  const [overrides = NO_OVERRIDES, store] = usePersistentObjectState<OverrideMap<Value>>({
    key,
    defaultValue: NO_OVERRIDES,
  });
  // The functions close over the current map, so a stored change gives a new object, and what is
  // memoized on it is computed again.
  return useMemo(
    () => ({
      get: (name: string) => overrides[name],
      set: (name: string, value: Value) => store({ ...overrides, [name]: value }),
      // JSON.stringify drops undefined values.
      clear: (name: string) => store({ ...overrides, [name]: undefined }),
      clearAll: () => store(NO_OVERRIDES),
    }),
    [overrides, store],
  );
}

export function usePersistentFeatureFlags() {
  const flags = useOverrideMap<boolean>(
    'usePersistentFeatureFlags',
    PersistKey.DEV_ONLY_FEATURE_FLAG_OVERRIDES,
  );
  return useMemo(
    () => ({
      getFeatureFlagOverride: flags.get,
      setFeatureFlagOverride: flags.set,
      clearFeatureFlagOverride: flags.clear,
      clearAllFeatureFlagOverrides: flags.clearAll,
    }),
    [flags],
  );
}

/** A stored null forces the experiment to no variant. */
export function usePersistentExperiments() {
  const experiments = useOverrideMap<string | null>(
    'usePersistentExperiments',
    PersistKey.DEV_ONLY_EXPERIMENT_OVERRIDES,
  );
  return useMemo(
    () => ({
      // Keyed by `variantID`, so definitions that share one share the override.
      getExperimentOverride: ({ variantID }: ExperimentDefinition) => experiments.get(variantID),
      // A missing or empty value is stored as null, which forces no variant; removing the override
      // takes `clearExperimentOverride`.
      setExperimentOverride: ({ variantID }: ExperimentDefinition, value?: string) =>
        experiments.set(variantID, value || null),
      clearExperimentOverride: ({ variantID }: ExperimentDefinition) =>
        experiments.clear(variantID),
      clearAllExperimentOverrides: experiments.clearAll,
    }),
    [experiments],
  );
}
