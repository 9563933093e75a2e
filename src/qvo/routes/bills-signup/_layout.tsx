export { BillsLandingLayout as default } from '@qvo/features/billsOnboarding/landing/BillsLandingLayout';
