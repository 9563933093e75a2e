export { BillerDetailsScreen as default } from '@qvo/features/biller/details/BillerDetailsScreen';
