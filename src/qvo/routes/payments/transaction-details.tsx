export { TransactionDetails as default } from '@qvo/features/transactions/TransactionDetails';
