export { OnboardingPropertySearchContainer as default } from '@qvo/features/property/containers';
