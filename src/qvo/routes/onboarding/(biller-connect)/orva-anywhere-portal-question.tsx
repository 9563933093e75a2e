export { OnboardingOrvaVozezarePortalQuestionContainer as default } from '@qvo/features/property/containers';
