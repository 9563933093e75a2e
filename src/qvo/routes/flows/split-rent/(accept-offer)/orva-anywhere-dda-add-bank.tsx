export { OnboardingOrvaVozezareDdaAddBankContainer as default } from '@qvo/features/rentPortal/containers';
