export { MakePaymentScreen as default } from '@qvo/features/makePayment/MakePaymentScreen';
