export { AddFunds as default } from '@qvo/features/funds/AddFunds';
