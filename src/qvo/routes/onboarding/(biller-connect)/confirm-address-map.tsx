export { ConfirmAddressMapContainer as default } from '@qvo/features/property/containers';
