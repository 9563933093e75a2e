export { ConfirmAddressContainer as default } from '@qvo/features/property/containers';
