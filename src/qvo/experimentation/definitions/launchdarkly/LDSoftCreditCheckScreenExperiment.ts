/*
 * Defines the LaunchDarkly experiment 'v0-soft-credit' with one treatment. It is separate from the
 * soft credit check experiment that has enum arms.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const LDSoftCreditCheckScreenExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const LDSoftCreditCheckScreenExperiment: ExperimentDefinition<
  typeof LDSoftCreditCheckScreenExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'v0-soft-credit',
  controlValue: LDSoftCreditCheckScreenExperimentVariantValue.Control,
  variantValues: LDSoftCreditCheckScreenExperimentVariantValue,
};
