export { SelectPropertyLayout as default } from '@qvo/features/onboarding/layouts/splitRent/SelectPropertyLayout';
