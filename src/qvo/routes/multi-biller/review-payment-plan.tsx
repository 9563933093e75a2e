export { MultiBillerReviewPaymentPlanRoute as default } from '@qvo/features/biller/plan/ReviewPaymentPlanPage';
