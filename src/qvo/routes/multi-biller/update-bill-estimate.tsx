export { UpdateBillEstimatePage as default } from '@qvo/features/biller/estimate/UpdateBillEstimatePage';
