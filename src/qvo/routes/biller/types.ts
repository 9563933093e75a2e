export type { BillerDetailsData } from '@qvo/features/biller/details/useBillerDetailsData';
