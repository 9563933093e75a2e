export { ManualReviewPage as default } from '@qvo/features/verification/waiting/ManualReviewPage';
