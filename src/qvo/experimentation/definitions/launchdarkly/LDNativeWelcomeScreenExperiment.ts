/*
 * Defines the LaunchDarkly experiment 'v0-landing', which is the ID used for the native welcome
 * screen. Control and Treatment are both capitalised strings.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const LDNativeWelcomeScreenExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const LDNativeWelcomeScreenExperiment: ExperimentDefinition<
  typeof LDNativeWelcomeScreenExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'v0-landing',
  controlValue: LDNativeWelcomeScreenExperimentVariantValue.Control,
  variantValues: LDNativeWelcomeScreenExperimentVariantValue,
};
