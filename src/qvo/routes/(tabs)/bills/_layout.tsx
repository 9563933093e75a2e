export { BillsLayout as default } from '@qvo/features/bills/BillsLayout';
