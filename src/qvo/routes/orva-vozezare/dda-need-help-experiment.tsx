export { OnboardingOrvaVozezareDDANeedHelpExperiment as default } from '@qvo/features/rentPortal/containers';
