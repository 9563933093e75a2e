export { ReapplyDocumentVerificationJustALittleLongerPage as default } from '@qvo/features/verification/reapplyContainers';
