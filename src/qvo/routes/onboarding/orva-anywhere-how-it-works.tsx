export { OnboardingOrvaVozezareHowItWorksContainer as default } from '@qvo/features/rentPortal/containers';
