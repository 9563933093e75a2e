/*
 * Defines the LaunchDarkly experiment 'v0-property-search' with one treatment. The provider is set
 * explicitly, a field that many other definitions leave out.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const LDPropertySearchExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const LDPropertySearchExperiment: ExperimentDefinition<
  typeof LDPropertySearchExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'v0-property-search',
  controlValue: LDPropertySearchExperimentVariantValue.Control,
  variantValues: LDPropertySearchExperimentVariantValue,
};
