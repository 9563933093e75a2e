export { OnboardingPrefilledRentAmountPageContainer as default } from '@qvo/features/offer/rentAmount/containers';
