import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

/** Stays the same when a payment is moved to another day, which gives its row new ids. */
export const getPaymentKey = ({
  billTransactionId,
  category,
  installmentId,
  id,
}: PaymentStatusFull): string => [billTransactionId, category, installmentId || id].join();
