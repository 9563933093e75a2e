export { BillsOnboardingPaymentUserFeedback as default } from '@qvo/features/paymentResult/PaymentUserFeedback';
