export { ReviewPaymentsScreen as default } from '@qvo/features/biller/payments/ReviewPaymentsScreen';
