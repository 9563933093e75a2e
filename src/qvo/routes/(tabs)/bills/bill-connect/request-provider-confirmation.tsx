export { RequestProviderConfirmationScreen as default } from '@qvo/features/billConnect/billPull/RequestProviderConfirmationScreen';
