export { ReapplyIncomeVerificationHangTightPage as default } from '@qvo/features/verification/reapplyContainers';
