/*
 * Defines the 'onboarding-autopay-toggle' experiment with one treatment; its values object serves
 * both as runtime data and as the type argument.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const OnboardingAutopayToggleVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const OnboardingAutopayToggleExperiment: ExperimentDefinition<
  typeof OnboardingAutopayToggleVariantValues
> = {
  variantID: 'onboarding-autopay-toggle',
  controlValue: CONTROL,
  variantValues: OnboardingAutopayToggleVariantValues,
};
