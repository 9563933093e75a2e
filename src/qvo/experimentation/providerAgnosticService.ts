/*
 * Joins the Amplitude and LaunchDarkly services behind one interface. A flag belongs to Amplitude
 * when its key is among the values of `AmplitudeFeatureFlag`, and to LaunchDarkly otherwise, while
 * an experiment names its provider itself. User changes and refreshes go to both in turn,
 * Amplitude first.
 */
import type { ExperimentationService, ExperimentDefinition } from './ExperimentationService';
import { AmplitudeFeatureFlag } from './featureFlags';

interface Providers {
  amplitude: ExperimentationService;
  launchDarkly: ExperimentationService;
}

/**
 * An experiment that names no provider belongs to Amplitude.
 */
const isAmplitudeExperiment = ({ provider = 'amplitude' }: ExperimentDefinition) =>
  provider === 'amplitude';

/** Routes each flag and experiment to exactly one of the two providers. */
export function newProviderAgnosticExperimentationService({
  providers: { amplitude, launchDarkly },
}: {
  providers: Providers;
}): ExperimentationService {
  const amplitudeKeys = new Set<string>(Object.values(AmplitudeFeatureFlag));
  const isAmplitudeFeatureFlag = (key: string) => amplitudeKeys.has(key);
  const serviceFor = (key: string) => (isAmplitudeFeatureFlag(key) ? amplitude : launchDarkly);

  return {
    onUserChanged: async (change) => {
      await amplitude.onUserChanged(change);
      await launchDarkly.onUserChanged(change);
    },
    // The user id and properties go to Amplitude alone; LaunchDarkly is refreshed without
    // arguments.
    refresh: async (userId, userProperties) => {
      await amplitude.refresh(userId, userProperties);
      await launchDarkly.refresh();
    },
    isFeatureFlagEnabled: (key) => serviceFor(key).isFeatureFlagEnabled(key),
    // A provider without this optional method counts as knowing the flag.
    isFeatureFlagKnown: (key) => serviceFor(key).isFeatureFlagKnown?.(key) ?? true,
    // Payloads come from Amplitude; a flag of LaunchDarkly gives undefined.
    getFeatureFlagPayload: (key) =>
      isAmplitudeFeatureFlag(key) ? amplitude.getFeatureFlagPayload?.(key) : undefined,
    getExperimentAssignedVariant: (experiment) =>
      (isAmplitudeExperiment(experiment) ? amplitude : launchDarkly).getExperimentAssignedVariant(
        experiment,
      ),
    // Overrides are added by wrapping a service in `usePersistentExperimentationService`.
    supportsOverrides: () => false,
    flush: () => launchDarkly.flush(),
  };
}
