export { CreateAccountLayout as default } from '@qvo/features/onboarding/layouts/splitRent/CreateAccountLayout';
