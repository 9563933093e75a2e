export { ReapplyVerifyIdentityPage as default } from '@qvo/features/verification/reapplyContainers';
