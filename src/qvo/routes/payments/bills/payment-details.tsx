export { BillPaymentDetailsScreen as default } from '@qvo/features/biller/payments/BillPaymentDetailsScreen';
