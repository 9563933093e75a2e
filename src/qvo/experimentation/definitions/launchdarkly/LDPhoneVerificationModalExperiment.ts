/*
 * Defines the LaunchDarkly experiment 'v0-phone-verification-modal' with three treatments. Values
 * match their keys exactly, so it is 'Treatment2' here, not the hyphenated 'treatment-2' used
 * elsewhere.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const LDPhoneVerificationModalExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment1: 'Treatment1',
  Treatment2: 'Treatment2',
  Treatment3: 'Treatment3',
});

export const LDPhoneVerificationModalExperiment: ExperimentDefinition<
  typeof LDPhoneVerificationModalExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'v0-phone-verification-modal',
  controlValue: LDPhoneVerificationModalExperimentVariantValue.Control,
  variantValues: LDPhoneVerificationModalExperimentVariantValue,
};
