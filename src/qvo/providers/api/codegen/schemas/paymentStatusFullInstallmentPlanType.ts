export const PaymentStatusFullInstallmentPlanType = Object.freeze({
  FULL: 'FULL',
  SPLIT_2: 'SPLIT_2',
});
export type PaymentStatusFullInstallmentPlanType =
  keyof typeof PaymentStatusFullInstallmentPlanType;
