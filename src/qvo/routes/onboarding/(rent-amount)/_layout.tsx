export { RentAmountLayout as default } from '@qvo/features/onboarding/layouts/onboarding/RentAmountLayout';
