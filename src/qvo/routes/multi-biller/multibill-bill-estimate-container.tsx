export { MultibillBillEstimateContainer as default } from '@qvo/features/biller/estimate/MultibillBillEstimateContainer';
