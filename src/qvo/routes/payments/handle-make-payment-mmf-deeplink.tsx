export { HandleMakeMMFPaymentScreen as default } from '@qvo/features/paymentResult/HandleMakeMMFPaymentScreen';
