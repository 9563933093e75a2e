export { PaymentUserFeedback as default } from '@qvo/features/paymentResult/PaymentUserFeedback';
