export { IncomeManualReviewPage as default } from '@qvo/features/verification/waiting/ManualReviewPage';
