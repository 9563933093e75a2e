/*
 * Defines the LaunchDarkly experiment 'v0-add-card' with one treatment. Control is part of
 * variantValues, and controlValue points to that same entry.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const LDAddCardScreenExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const LDAddCardScreenExperiment: ExperimentDefinition<
  typeof LDAddCardScreenExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'v0-add-card',
  controlValue: LDAddCardScreenExperimentVariantValue.Control,
  variantValues: LDAddCardScreenExperimentVariantValue,
};
