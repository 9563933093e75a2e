export { ConfirmationScreen as default } from '@qvo/features/billConnect/billPull/ConfirmationScreen';
