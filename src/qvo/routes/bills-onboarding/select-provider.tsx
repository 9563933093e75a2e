export { SelectProviderContainer as default } from '@qvo/features/providerSelection/SelectProviderScreen';
