/**
 * '3M' and '6M' start with digits, so they need quotes and bracket access.
 */
export const PaymentStatusFullInstallmentPlanType = Object.freeze({
  FULL: 'FULL',
  SPLIT_2: 'SPLIT_2',
  '3M': '3M',
  '6M': '6M',
});
export type PaymentStatusFullInstallmentPlanType =
  keyof typeof PaymentStatusFullInstallmentPlanType;
