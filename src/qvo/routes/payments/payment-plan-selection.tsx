export { PaymentPlanSelection as default } from '@qvo/features/paymentPlan/PaymentPlanSelection';
