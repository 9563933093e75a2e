export { OnboardingLayout as default } from '@qvo/features/onboarding/layouts/onboarding/OnboardingLayout';
