export { ReapplyIVBankLinkPage as default } from '@qvo/features/verification/reapplyContainers';
