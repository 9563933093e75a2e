export { BillDetailsScreen as default } from '@qvo/features/billDetails/BillDetailsScreen';
