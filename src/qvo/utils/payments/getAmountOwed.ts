import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import { getPaidAmount } from './getPaidAmount';

/** What is left to pay on payments, in cents. */
export const getAmountOwed = (payments: readonly PaymentStatusFull[]): number =>
  payments.reduce(
    (sum, payment) => sum + (payment.totalAmountCents ?? 0) - getPaidAmount(payment),
    0,
  );
