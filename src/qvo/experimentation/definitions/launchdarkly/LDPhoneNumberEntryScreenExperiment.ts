/*
 * Defines the LaunchDarkly experiment 'v0-phone-number-entry' with one treatment. Taking
 * controlValue from the values object avoids a second copy of the control string.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const LDPhoneNumberEntryScreenExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const LDPhoneNumberEntryScreenExperiment: ExperimentDefinition<
  typeof LDPhoneNumberEntryScreenExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'v0-phone-number-entry',
  controlValue: LDPhoneNumberEntryScreenExperimentVariantValue.Control,
  variantValues: LDPhoneNumberEntryScreenExperimentVariantValue,
};
