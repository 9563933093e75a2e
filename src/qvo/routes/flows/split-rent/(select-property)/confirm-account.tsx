export { OnboardingConfirmAccountContainer as default } from '@qvo/features/property/OnboardingConfirmAccountContainer';
