import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

/** Whether a payment, or the rest of it, is still to be made. */
export const isStillToPay = (payment: PaymentStatusFull | undefined): boolean =>
  payment?.status === PaymentStatusFullStatus.SCHEDULED ||
  payment?.status === PaymentStatusFullStatus.PARTIAL_PAID;
