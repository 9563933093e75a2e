export { PaymentPlanScreen as default } from '@qvo/features/biller/plan/PaymentPlanScreen';
