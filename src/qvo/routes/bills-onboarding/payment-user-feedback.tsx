export { BillsPaymentUserFeedbackContainer as default } from '@qvo/features/paymentResult/PaymentUserFeedback';
