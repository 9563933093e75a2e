import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

/** When the last of a payment's transactions completed, or else the payment itself. */
export function getActivityDate({ transactions, completionDate }: PaymentStatusFull) {
  const dates = (transactions ?? []).flatMap((transaction) => transaction.completionDate || []);
  return dates.sort((a, b) => Date.parse(b) - Date.parse(a))[0] ?? completionDate;
}
