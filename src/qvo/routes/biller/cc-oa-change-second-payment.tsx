export { CCOAChangeSecondPaymentScreen as default } from '@qvo/features/biller/secondPayment/ChangeSecondPayment';
