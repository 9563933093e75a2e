export { MultiBillerPaymentSelectionRoute as default } from '@qvo/features/biller/plan/PaymentSelectionPage';
