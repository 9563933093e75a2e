export { OnboardingAutoPrefilledRentAmountPageContainer as default } from '@qvo/features/offer/containers';
