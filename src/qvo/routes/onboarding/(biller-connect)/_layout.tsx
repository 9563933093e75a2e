export { BillerConnectLayout as default } from '@qvo/features/onboarding/layouts/onboarding/BillerConnectLayout';
