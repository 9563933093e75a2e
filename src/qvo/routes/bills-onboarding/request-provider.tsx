export { RequestProviderPage as default } from '@qvo/features/providerSelection/RequestProviderPage';
