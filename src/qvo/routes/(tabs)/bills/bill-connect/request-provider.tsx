export { RequestProviderScreen as default } from '@qvo/features/providerSelection/RequestProviderScreen';
