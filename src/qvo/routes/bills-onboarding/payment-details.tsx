export { PaymentDetailsPage as default } from '@qvo/features/billsOnboarding/review/PaymentDetailsPage';
