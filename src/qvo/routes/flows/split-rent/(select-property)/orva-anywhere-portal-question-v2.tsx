export { OnboardingOrvaVozezarePortalQuestionPageV2Container as default } from '@qvo/features/property/containers';
