export { ReapplyJustALittleLongerPage as default } from '@qvo/features/verification/reapplyContainers';
