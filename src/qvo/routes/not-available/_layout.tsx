export { NotAvailableLayout as default } from '@qvo/features/onboarding/endScreens/layouts';
