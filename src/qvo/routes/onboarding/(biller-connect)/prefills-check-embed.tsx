export { OnboardingPrefillsCheckEmbedContainer as default } from '@qvo/features/property/containers';
