export { OnboardingP2pIntroContainer as default } from '@qvo/features/landlord/containers';
