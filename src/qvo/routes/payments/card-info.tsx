export { CardInfoPage as default } from '@qvo/features/paymentMethods/CardInfoPage';
