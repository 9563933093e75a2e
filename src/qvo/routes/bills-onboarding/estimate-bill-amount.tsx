export { EstimateBillAmountPage as default } from '@qvo/features/billsOnboarding/estimate/EstimateBillAmountPage';
