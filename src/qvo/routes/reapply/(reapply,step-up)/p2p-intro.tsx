export { OnboardingOrvaVozezareIntroScreen as default } from '@qvo/features/reapply/containers';
