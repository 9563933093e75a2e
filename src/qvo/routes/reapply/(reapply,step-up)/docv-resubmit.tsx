export { ReapplyDocumentVerificationResubmitPage as default } from '@qvo/features/verification/reapplyContainers';
