export { RefundFirstPayment as default } from '@qvo/features/resolveIssue/refund/RefundFirstPayment';
