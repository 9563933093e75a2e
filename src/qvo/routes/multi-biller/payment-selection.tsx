export { PaymentSelectionPage as default } from '@qvo/features/biller/plan/PaymentSelectionPage';
