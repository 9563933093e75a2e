export { CCOAReviewPaymentsScreen as default } from '@qvo/features/biller/ccoa/CCOAReviewPaymentsScreen';
