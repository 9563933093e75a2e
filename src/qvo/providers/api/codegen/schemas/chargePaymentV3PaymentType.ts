/**
 * Has MMF, which the reschedule payment types do not include.
 */
export const ChargePaymentV3PaymentType = Object.freeze({
  DOWN_PAYMENT: 'DOWN_PAYMENT',
  REPAYMENT: 'REPAYMENT',
  MMF: 'MMF',
});
export type ChargePaymentV3PaymentType = keyof typeof ChargePaymentV3PaymentType;
