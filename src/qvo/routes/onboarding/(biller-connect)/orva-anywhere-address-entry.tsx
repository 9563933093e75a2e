export { AddressEntryContainer as default } from '@qvo/features/property/containers';
