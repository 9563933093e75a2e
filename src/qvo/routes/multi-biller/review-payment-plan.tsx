export { ReviewPaymentPlanPage as default } from '@qvo/features/biller/plan/ReviewPaymentPlanPage';
