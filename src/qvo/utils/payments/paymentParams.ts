import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

/** How a link names a payment. The server lists payments by month, so the id alone is not enough. */
export const paymentParams = (payment: PaymentStatusFull | undefined) => ({
  paymentId: payment?.id,
  overrideBpMonth: payment?.billPayMonth,
});
