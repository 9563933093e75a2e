export { BillConfirmationPage as default } from '@qvo/features/billsOnboarding/estimate/BillConfirmationPage';
