export { OnboardingUnitSelectionContainer as default } from '@qvo/features/property/containers';
