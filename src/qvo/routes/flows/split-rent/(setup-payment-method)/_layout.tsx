export { SetupPaymentMethodLayout as default } from '@qvo/features/onboarding/layouts/splitRent/SetupPaymentMethodLayout';
