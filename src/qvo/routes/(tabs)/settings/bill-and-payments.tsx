export { BillAndPayments as default } from '@qvo/features/settings/billAndPayments/BillAndPayments';
