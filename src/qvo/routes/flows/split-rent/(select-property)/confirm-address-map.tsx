export { OnboardingConfirmAddressMapContainer as default } from '@qvo/features/property/containers';
