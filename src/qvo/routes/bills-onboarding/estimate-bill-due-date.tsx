export { EstimateBillDueDatePage as default } from '@qvo/features/billsOnboarding/estimate/EstimateBillDueDatePage';
