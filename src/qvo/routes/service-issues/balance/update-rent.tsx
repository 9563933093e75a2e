export { OverwritePaymentStatusPage as default } from '@qvo/features/resolveIssue/rentForm/OverwritePaymentStatusPage';
