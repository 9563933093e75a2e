export { CustomPaymentScreen as default } from '@qvo/features/installments/CustomPaymentScreen';
