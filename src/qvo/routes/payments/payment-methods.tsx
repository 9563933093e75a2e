export { PaymentMethodsScreen as default } from '@qvo/features/paymentMethods/PaymentMethodsScreen';
