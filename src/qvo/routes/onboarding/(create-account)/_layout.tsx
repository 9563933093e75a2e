export { CreateAccountLayout as default } from '@qvo/features/onboarding/layouts/onboarding/CreateAccountLayout';
