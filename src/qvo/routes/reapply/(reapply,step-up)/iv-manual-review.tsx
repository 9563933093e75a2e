export { ReapplyManualReviewPage as default } from '@qvo/features/verification/reapplyContainers';
