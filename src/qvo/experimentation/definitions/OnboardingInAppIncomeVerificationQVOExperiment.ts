/*
 * Defines the '-qvo' counterpart of the in-app income verification experiment. The arms have the
 * same strings, so only the variantID tells the two apart.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const OnboardingInAppIncomeVerificationQVOVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const OnboardingInAppIncomeVerificationQVOExperiment: ExperimentDefinition<
  typeof OnboardingInAppIncomeVerificationQVOVariantValues
> = {
  variantID: 'onboarding-in-app-income-verification-qvo',
  controlValue: CONTROL,
  variantValues: OnboardingInAppIncomeVerificationQVOVariantValues,
};
