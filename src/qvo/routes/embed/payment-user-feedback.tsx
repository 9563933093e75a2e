export { EmbedPaymentUserFeedback as default } from '@qvo/features/paymentResult/PaymentUserFeedback';
