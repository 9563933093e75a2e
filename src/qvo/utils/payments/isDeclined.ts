import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

import { isLatestTransactionFailed } from '.';

/** Whether a payment is open, and its last charge was declined. */
export const isDeclined = (payment: PaymentStatusFull | undefined): boolean =>
  payment?.status !== PaymentStatusFullStatus.COMPLETE && isLatestTransactionFailed(payment);
