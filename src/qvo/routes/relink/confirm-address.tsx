export { RelinkConfirmAddressScreen as default } from '@qvo/features/relink/containers';
