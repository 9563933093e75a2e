export { RentTransactionDetails as default } from '@qvo/features/transactions/RentTransactionDetails';
