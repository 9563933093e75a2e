/*
 * Wraps a service so that a developer's stored override wins over the provider's answer. Reads
 * look in the override maps first and fall through to the service, while user changes, refreshes
 * and flushes pass straight on. The two "underlying" functions bypass the overrides, so a caller
 * can compare both values. The object is rebuilt when the service or a map changes.
 */
import { useMemo } from 'react';

import type {
  ExperimentationOverrides,
  ExperimentationService,
  ExperimentDefinition,
} from './ExperimentationService';
import { usePersistentExperiments, usePersistentFeatureFlags } from './overrideMaps';

/** Developer overrides. An overridden read never reaches a provider, so it logs no exposure. */
export function usePersistentExperimentationService(
  service: ExperimentationService,
): ExperimentationService & ExperimentationOverrides {
  // Throws where the dev menu is disabled, so this hook must not be called there.
  const flags = usePersistentFeatureFlags();
  const experiments = usePersistentExperiments();

  return useMemo(() => {
    // Compares with undefined because a flag forced to false is an override too.
    const isFeatureFlagOverridden = (key: string) =>
      flags.getFeatureFlagOverride(key) !== undefined;
    const isExperimentOverridden = (experiment: ExperimentDefinition) =>
      experiments.getExperimentOverride(experiment) !== undefined;

    // The service's functions are handed on detached from it, so they must not depend on `this`.
    return {
      onUserChanged: service.onUserChanged,
      refresh: service.refresh,
      flush: service.flush,
      isUnderlyingFeatureFlagEnabled: service.isFeatureFlagEnabled,
      getUnderlyingExperimentAssignedVariant: service.getExperimentAssignedVariant,
      setFeatureFlagOverride: flags.setFeatureFlagOverride,
      // With `??`, an override of false beats a provider's true; `||` would lose it.
      isFeatureFlagEnabled: (key) =>
        flags.getFeatureFlagOverride(key) ?? service.isFeatureFlagEnabled(key),
      // An overridden flag counts as known even if the provider has never heard of it.
      isFeatureFlagKnown: (key) =>
        isFeatureFlagOverridden(key) || (service.isFeatureFlagKnown?.(key) ?? true),
      // The map stores a boolean alone, so an overridden flag has no payload, and the provider's
      // isn't mixed with a forced value.
      getFeatureFlagPayload: (key) =>
        isFeatureFlagOverridden(key) ? undefined : service.getFeatureFlagPayload?.(key),
      clearFeatureFlagOverride: flags.clearFeatureFlagOverride,
      isFeatureFlagOverridden,
      // A stored null has to come out as undefined, meaning no variant. Testing for an override
      // first keeps null from falling through to the service, as a plain `??` would let it.
      getExperimentAssignedVariant: (experiment) =>
        isExperimentOverridden(experiment)
          ? (experiments.getExperimentOverride(experiment) ?? undefined)
          : service.getExperimentAssignedVariant(experiment),
      setExperimentOverride: experiments.setExperimentOverride,
      clearExperimentOverride: experiments.clearExperimentOverride,
      isExperimentOverridden,
      // Flags and experiments are stored under separate keys, so both maps are cleared; a failure
      // of either rejects.
      resetAllOverrides: async () => {
        await Promise.all([
          flags.clearAllFeatureFlagOverrides(),
          experiments.clearAllExperimentOverrides(),
        ]);
      },
      resetAllFeatureFlagOverrides: flags.clearAllFeatureFlagOverrides,
      resetAllExperimentOverrides: experiments.clearAllExperimentOverrides,
      supportsOverrides: () => true,
    };
  }, [service, flags, experiments]);
}
