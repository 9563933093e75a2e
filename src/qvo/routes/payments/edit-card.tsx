export { EditCard as default } from '@qvo/features/paymentMethods/EditCard';
