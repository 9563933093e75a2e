/*
 * Defines the 'onboarding-in-app-income-verification' experiment with one treatment. A
 * near-identical definition exists whose ID ends in '-qvo'; the two are separate experiments.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const OnboardingInAppIncomeVerificationVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const OnboardingInAppIncomeVerificationExperiment: ExperimentDefinition<
  typeof OnboardingInAppIncomeVerificationVariantValues
> = {
  variantID: 'onboarding-in-app-income-verification',
  controlValue: CONTROL,
  variantValues: OnboardingInAppIncomeVerificationVariantValues,
};
