export { OnboardingPrefillsCheckContainer as default } from '@qvo/features/property/containers';
