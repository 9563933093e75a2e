export { ReviewAndConfirmPage as default } from '@qvo/features/billsOnboarding/review/ReviewAndConfirmPage';
