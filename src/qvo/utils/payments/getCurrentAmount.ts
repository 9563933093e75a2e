import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

import { getAmountOwed } from './getAmountOwed';

/** The amount that a text names for a payment, in cents: all of it or, once a part is paid, the rest. */
export const getCurrentAmount = (payment: PaymentStatusFull | undefined): number | undefined =>
  payment?.status === PaymentStatusFullStatus.PARTIAL_PAID
    ? getAmountOwed([payment])
    : payment?.totalAmountCents;
