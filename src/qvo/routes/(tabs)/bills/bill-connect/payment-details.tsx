export { PaymentDetailsScreen as default } from '@qvo/features/billConnect/paymentDetails/PaymentDetailsScreen';
