import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { getDateTimeFromISO } from '@qvo/utils/dates';

const BEHIND_ON_PAYMENTS: readonly (ProductConnectionStatus | undefined)[] = [
  ProductConnectionStatus.ROLLOVER,
  ProductConnectionStatus.DELINQUENT,
  ProductConnectionStatus.SUSPENDED,
  ProductConnectionStatus.CANCELED,
  ProductConnectionStatus.ROLLOVER_PENDING_RISK_REVIEW,
];

/** Such a renter pays the outstanding balance, and no other payment before it. */
export const isBehindOnPayments = (status: ProductConnectionStatus | undefined) =>
  BEHIND_ON_PAYMENTS.includes(status);

export function isPastDue({ status, dueDate }: PaymentStatusFull): boolean {
  return (
    status !== PaymentStatusFullStatus.COMPLETE &&
    Boolean(dueDate) &&
    getDateTimeFromISO(dueDate!).toMillis() <= Date.now()
  );
}

export interface Debt {
  /** Whether a renter owes earlier payments. */
  isBehind: boolean;
  /** In cents. Missing while it is unknown. */
  outstandingBalance?: number;
}

/** Whether a press can pay this very payment. Whoever is behind can pay only what is overdue. */
export const isPayable = (payment: PaymentStatusFull, { isBehind, outstandingBalance }: Debt) =>
  Boolean(payment.availableActions?.includes(PaymentStatusFullAvailableActionsItem.PAY_NOW)) &&
  (!isBehind ||
    (outstandingBalance !== 0 &&
      payment.category !== PaymentStatusFullCategory.MMF &&
      isPastDue(payment)));
