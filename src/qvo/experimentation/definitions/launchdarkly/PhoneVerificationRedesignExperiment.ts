/*
 * Defines a LaunchDarkly experiment with three messaging treatments. The arm values are the bare
 * letters 'A', 'B' and 'C', not the key names, while control is 'Control'.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const PhoneVerificationRedesignExperimentVariant = Object.freeze({
  Control: 'Control',
  TreatmentA: 'A',
  TreatmentB: 'B',
  TreatmentC: 'C',
});

export const PhoneVerificationRedesignExperiment: ExperimentDefinition<
  typeof PhoneVerificationRedesignExperimentVariant
> = {
  provider: 'launchdarkly',
  variantID: 'phone-verification-redesign-value-prop-messaging',
  controlValue: PhoneVerificationRedesignExperimentVariant.Control,
  variantValues: PhoneVerificationRedesignExperimentVariant,
};
