export { ReapplyOrvaVozezareAddressEntryScreen as default } from '@qvo/features/reapply/containers';
