export { OnboardingCustomizeLoanDurationContainer as default } from '@qvo/features/moveIn/plans/OnboardingCustomizeLoanDurationContainer';
