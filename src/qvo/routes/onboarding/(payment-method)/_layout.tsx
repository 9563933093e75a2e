export { PaymentMethodLayout as default } from '@qvo/features/onboarding/layouts/onboarding/PaymentMethodLayout';
