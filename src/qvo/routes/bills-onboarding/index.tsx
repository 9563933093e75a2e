export { BillsOnboardingIndexContainer as default } from '@qvo/features/billsOnboarding/layout/BillsOnboardingIndexContainer';
