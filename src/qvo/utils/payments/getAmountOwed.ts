import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

/** What is left to pay on open payments, in cents. */
export function getAmountOwed(payments: readonly PaymentStatusFull[]): number {
  return payments.reduce((sum, { status, totalAmountCents, totalAmountPaidCents }) => {
    const paid = status === PaymentStatusFullStatus.PARTIAL_PAID ? totalAmountPaidCents : 0;
    return sum + (totalAmountCents ?? 0) - (paid ?? 0);
  }, 0);
}
