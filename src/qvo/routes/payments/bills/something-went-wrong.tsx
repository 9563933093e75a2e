export { SomethingWentWrongPage as default } from '@qvo/features/biller/payments/SomethingWentWrongPage';
