export { BillsScreen as default } from '@qvo/features/bills/BillsScreen';
