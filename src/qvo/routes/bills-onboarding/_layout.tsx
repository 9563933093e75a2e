export { BillsLayout as default } from '@qvo/features/billsOnboarding/layout/BillsLayout';
