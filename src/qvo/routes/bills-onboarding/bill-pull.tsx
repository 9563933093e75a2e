export { BillPullPage as default } from '@qvo/features/billsOnboarding/estimate/BillPullPage';
