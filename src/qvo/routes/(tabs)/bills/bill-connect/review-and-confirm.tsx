export { BillConnectReviewAndConfirmScreen as default } from '@qvo/features/billsOnboarding/review/ReviewAndConfirmPage';
