export { OnboardingConfirmAddressContainer as default } from '@qvo/features/property/containers';
