import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { getDateTimeFromISO } from '@qvo/utils/dates';
import { getIsFirstPayment, isRepaymentWithPaidDp } from '@qvo/utils/payments';

import { hasStanding } from './hasStanding';

/** Such a renter pays the outstanding balance, and no other payment before it. */
export const paysBalanceFirst = (status: ProductConnectionStatus | undefined) =>
  hasStanding(status, 'behind', 'suspended', 'canceled');

export function isPastDue({ status, dueDate }: PaymentStatusFull): boolean {
  return (
    status !== PaymentStatusFullStatus.COMPLETE &&
    Boolean(dueDate) &&
    getDateTimeFromISO(dueDate!).toMillis() <= Date.now()
  );
}

/**
 * Whether this is paid by itself also by a renter who is behind, and not as a part of the balance: a
 * fee, or the first payment of a rent that is still to go out after a cancellation.
 */
export const isApartFromBalance = (
  { category }: PaymentStatusFull,
  status: ProductConnectionStatus | undefined,
) =>
  category === PaymentStatusFullCategory.MMF ||
  (hasStanding(status, 'canceled') && getIsFirstPayment(category));

export interface Debt {
  /** Of a renter. The installments of a loan can be paid in any status. */
  rentStatus?: ProductConnectionStatus;
  /** In cents. Missing while it is unknown. */
  outstandingBalance?: number;
  payments: readonly PaymentStatusFull[];
}

/** A balance holds what is overdue and, after a cancellation, all that is left of a rent that was paid. */
const isInBalance = (payment: PaymentStatusFull, { rentStatus, payments }: Debt) =>
  isPastDue(payment) ||
  (hasStanding(rentStatus, 'canceled') && isRepaymentWithPaidDp(payment, payments));

/** Whether a press can pay this very payment. */
export const isPayable = (payment: PaymentStatusFull, debt: Debt) =>
  Boolean(payment.availableActions?.includes(PaymentStatusFullAvailableActionsItem.PAY_NOW)) &&
  (!paysBalanceFirst(debt.rentStatus) ||
    isApartFromBalance(payment, debt.rentStatus) ||
    (debt.outstandingBalance !== 0 && isInBalance(payment, debt)));
