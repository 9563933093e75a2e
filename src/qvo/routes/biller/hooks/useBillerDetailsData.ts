export { useBillerDetailsData } from '@qvo/features/biller/details/useBillerDetailsData';
