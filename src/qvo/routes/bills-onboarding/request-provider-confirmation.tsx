export { RequestProviderConfirmationPage as default } from '@qvo/features/providerSelection/RequestProviderConfirmationPage';
