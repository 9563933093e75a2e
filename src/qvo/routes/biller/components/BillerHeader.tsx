export { BillerHeader } from '@qvo/features/biller/details/BillerHeader';
