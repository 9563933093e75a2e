export { ReviewPaymentsScreen as default } from '@qvo/features/reviewPayments/ReviewPaymentsScreen';
