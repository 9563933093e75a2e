export { OnboardingQuickStartRouteContainer as default } from '@qvo/features/onboarding/quickStart/OnboardingQuickStartRouteContainer';
