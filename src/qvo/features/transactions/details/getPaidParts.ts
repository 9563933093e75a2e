import type { PaymentStatusFull, Transaction } from '@qvo/providers/api/codegen/models';
import { TransactionTransactionStatus } from '@qvo/providers/api/codegen/schemas/transactionTransactionStatus';
import { TransactionTransactionType } from '@qvo/providers/api/codegen/schemas/transactionTransactionType';

/** The charges that went toward a payment. A declined one or a refund pays nothing. */
export const getPaidParts = ({ transactions = [] }: PaymentStatusFull): Transaction[] =>
  transactions.filter(
    ({ transactionStatus, transactionType }) =>
      transactionStatus !== TransactionTransactionStatus.FAILURE &&
      transactionType !== TransactionTransactionType.REFUND,
  );
