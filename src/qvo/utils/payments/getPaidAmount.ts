/*
 * Picks the paid amount by status: the full total once complete, the recorded part while partly
 * paid.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

/** What has been paid of a payment, in cents. */
export function getPaidAmount(payment: PaymentStatusFull | undefined): number {
  switch (payment?.status) {
    case PaymentStatusFullStatus.COMPLETE:
      return payment.totalAmountCents ?? 0;
    case PaymentStatusFullStatus.PARTIAL_PAID:
      return payment.totalAmountPaidCents ?? 0;
    // A missing payment also ends here, as do all other statuses, whatever amounts they carry.
    default:
      return 0;
  }
}
