export { CreditCheckLayout as default } from '@qvo/features/onboarding/layouts/onboarding/CreditCheckLayout';
