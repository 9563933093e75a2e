export { SplitRentFlowLayout as default } from '@qvo/features/onboarding/layouts/splitRent/SplitRentFlowLayout';
