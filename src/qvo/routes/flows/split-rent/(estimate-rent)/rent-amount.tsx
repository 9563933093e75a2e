export { OnboardingAutoPrefilledRentAmountPageContainer as default } from '@qvo/features/offer/rentAmount/containers';
