export { PaymentSettings as default } from '@qvo/features/paymentMethods/PaymentSettings';
