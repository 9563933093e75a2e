export { BillDetailsLayout as default } from '@qvo/features/billDetails/BillDetailsLayout';
