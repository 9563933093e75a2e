export { UpdateBillingAddress as default } from '@qvo/features/paymentMethods/UpdateBillingAddress';
