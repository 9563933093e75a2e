import type { ExperimentationService } from './ExperimentationService';
import { AmplitudeFeatureFlag } from './featureFlags';

interface Providers {
  amplitude: ExperimentationService;
  launchDarkly: ExperimentationService;
}

/** One service over both flag services; each question goes to exactly one of them. */
export function newProviderAgnosticExperimentationService({
  providers: { amplitude, launchDarkly },
}: {
  providers: Providers;
}): ExperimentationService {
  const amplitudeKeys = new Set<string>(Object.values(AmplitudeFeatureFlag));

  return {
    onUserChanged: async (change) => {
      await amplitude.onUserChanged(change);
      await launchDarkly.onUserChanged(change);
    },
    refresh: async (userId, userProperties) => {
      await amplitude.refresh(userId, userProperties);
      await launchDarkly.refresh();
    },
    isFeatureFlagEnabled: (key) =>
      (amplitudeKeys.has(key) ? amplitude : launchDarkly).isFeatureFlagEnabled(key),
    isFeatureFlagKnown: (key) =>
      (amplitudeKeys.has(key) ? amplitude : launchDarkly).isFeatureFlagKnown?.(key) ?? true,
    getFeatureFlagPayload: (key) =>
      amplitudeKeys.has(key) ? amplitude.getFeatureFlagPayload?.(key) : undefined,
    getExperimentAssignedVariant: (experiment) =>
      (experiment.provider === 'launchdarkly'
        ? launchDarkly
        : amplitude
      ).getExperimentAssignedVariant(experiment),
    supportsOverrides: () => false,
    flush: () => launchDarkly.flush(),
  };
}
