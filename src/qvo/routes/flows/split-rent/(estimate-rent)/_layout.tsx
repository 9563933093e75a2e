export { EstimateRentLayout as default } from '@qvo/features/onboarding/layouts/splitRent/EstimateRentLayout';
