export { PaymentPlanSelectionScreen as default } from '@qvo/features/paymentPlan/PaymentPlanSelection';
