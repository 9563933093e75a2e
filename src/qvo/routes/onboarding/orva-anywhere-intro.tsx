export { OnboardingOrvaVozezareIntroContainer as default } from '@qvo/features/rentPortal/containers';
