export { RelinkOrvaVozezareAddressEntryScreen as default } from '@qvo/features/relink/containers';
