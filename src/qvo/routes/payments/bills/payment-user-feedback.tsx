export { BillsPaymentUserFeedback as default } from '@qvo/features/paymentResult/PaymentUserFeedback';
