export { MultiBillerUpdateBillEstimateRoute as default } from '@qvo/features/biller/estimate/UpdateBillEstimatePage';
