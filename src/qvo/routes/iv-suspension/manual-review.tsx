export { IVSuspensionManualReviewPage as default } from '@qvo/features/verification/suspension/endPages';
