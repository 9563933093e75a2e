export { FeatureNotAvailablePage as default } from '@qvo/features/billsOnboarding/endScreens/FeatureNotAvailablePage';
