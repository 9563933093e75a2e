export { CCOARefundFirstPaymentScreen as default } from '@qvo/features/resolveIssue/refund/RefundFirstPayment';
