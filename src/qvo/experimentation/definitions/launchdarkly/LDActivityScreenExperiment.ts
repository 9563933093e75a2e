/*
 * Defines the LaunchDarkly experiment 'v0-activity'. It declares its own control because the
 * values here are capitalised, unlike the shared 'control'.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const LDActivityScreenExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const LDActivityScreenExperiment: ExperimentDefinition<
  typeof LDActivityScreenExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'v0-activity',
  controlValue: LDActivityScreenExperimentVariantValue.Control,
  variantValues: LDActivityScreenExperimentVariantValue,
};
