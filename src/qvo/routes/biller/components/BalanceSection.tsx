export { BalanceSection } from '@qvo/features/biller/details/BalanceSection';
