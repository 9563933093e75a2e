export { CardSelection as default } from '@qvo/features/paymentMethods/CardSelection';
