export { MakePaymentWrapper as default } from '@qvo/features/makePayment/MakePaymentWrapper';
