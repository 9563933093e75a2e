export { BillAndPaymentsScreen as default } from '@qvo/features/settings/billAndPayments/BillAndPayments';
