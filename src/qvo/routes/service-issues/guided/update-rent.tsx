export { GuidedUpdateRent as default } from '@qvo/features/resolveIssue/rentForm/OverwritePaymentStatusPage';
