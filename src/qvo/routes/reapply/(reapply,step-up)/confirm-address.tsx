export { ReapplyConfirmAddressScreen as default } from '@qvo/features/reapply/containers';
