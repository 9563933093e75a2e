export { SelectProviderScreen as default } from '@qvo/features/providerSelection/SelectProviderScreen';
