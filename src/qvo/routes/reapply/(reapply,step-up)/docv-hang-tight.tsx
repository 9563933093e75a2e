export { ReapplyDocVHangTight as default } from '@qvo/features/verification/reapplyContainers';
