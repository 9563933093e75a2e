export { BillsLandingPage as default } from '@qvo/features/billsOnboarding/landing/BillsLandingPage';
