export { CCOABalanceDetailsScreen as default } from '@qvo/features/biller/ccoa/CCOABalanceDetailsScreen';
