export { MmfPaymentSelect as default } from '@qvo/features/paymentResult/SingleSelectPage';
