/*
 * Compares the number of refunds with the number of charges; amounts play no part.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { TransactionTransactionStatus } from '@qvo/providers/api/codegen/schemas/transactionTransactionStatus';
import { TransactionTransactionType } from '@qvo/providers/api/codegen/schemas/transactionTransactionType';

/** Whether every successful charge of a payment has been refunded. */
export function isRefunded({ transactions = [] }: PaymentStatusFull) {
  // Everything but a failure counts here, refunds included.
  const succeeded = transactions.filter(
    ({ transactionStatus }) => transactionStatus !== TransactionTransactionStatus.FAILURE,
  );
  const refunds = succeeded.filter(
    ({ transactionType }) => transactionType === TransactionTransactionType.REFUND,
  );
  // Refunds must make up at least half: one charge and one refund pass (2 >= 2), two charges and
  // one refund don't (2 < 3).
  return refunds.length > 0 && refunds.length * 2 >= succeeded.length;
}
