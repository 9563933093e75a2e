export { OnboardingReadyToGoContainer as default } from '@qvo/features/offer/ready/OnboardingReadyToGoContainer';
