export { OnboardingCreateAccountContainer as default } from '@qvo/features/onboarding/account/OnboardingCreateAccountContainer';
