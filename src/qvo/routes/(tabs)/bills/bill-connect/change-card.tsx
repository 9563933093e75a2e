export { ChangeCard as default } from '@qvo/features/paymentMethods/ChangeCard';
