export { NotAvailableScreen as default } from '@qvo/features/onboarding/endScreens/NotAvailableScreen';
