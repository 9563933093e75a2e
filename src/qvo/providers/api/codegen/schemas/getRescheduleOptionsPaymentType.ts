/**
 * Reschedule requests alias this list, so the options and the request accept equal types.
 */
export const GetRescheduleOptionsPaymentType = Object.freeze({
  DOWN_PAYMENT: 'DOWN_PAYMENT',
  ADDITIONAL_DOWN_PAYMENT: 'ADDITIONAL_DOWN_PAYMENT',
  REPAYMENT: 'REPAYMENT',
});
export type GetRescheduleOptionsPaymentType = keyof typeof GetRescheduleOptionsPaymentType;
