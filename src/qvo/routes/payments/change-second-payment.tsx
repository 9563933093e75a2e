export { ChangeSecondPaymentScreen as default } from '@qvo/features/biller/secondPayment/ChangeSecondPayment';
