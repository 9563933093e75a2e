export { OnboardingOrvaVozezareIntroScreen as default } from '@qvo/features/relink/containers';
