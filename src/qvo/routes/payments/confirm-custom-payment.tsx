export { ConfirmCustomPaymentScreen as default } from '@qvo/features/installments/ConfirmCustomPaymentScreen';
