import {
  OnboardingInAppIncomeVerificationQVOExperiment,
  OnboardingInAppIncomeVerificationQVOVariantValues,
  useExperiment,
} from '@qvo/experimentation';

/** Whether applicants can prove their income in the app. */
export function useIncomeVerification() {
  const variant = useExperiment(OnboardingInAppIncomeVerificationQVOExperiment);
  return {
    isIncomeVerificationEnabled:
      variant === OnboardingInAppIncomeVerificationQVOVariantValues.Treatment,
  };
}
