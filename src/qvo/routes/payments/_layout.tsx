export { PaymentsLayout as default } from '@qvo/features/payments/PaymentsLayout';
