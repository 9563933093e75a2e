export { WithdrawFunds as default } from '@qvo/features/funds/WithdrawFunds';
