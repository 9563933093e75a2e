export { CreditCheckLayout as default } from '@qvo/features/onboarding/layouts/splitRent/CreditCheckLayout';
