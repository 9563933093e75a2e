/**
 * Admits MOVE_IN alone, so FULL or SPLIT_2 fails type checking.
 */
export const ChargeInstallmentDetailsInstallmentPlanType = Object.freeze({
  MOVE_IN: 'MOVE_IN',
});
export type ChargeInstallmentDetailsInstallmentPlanType =
  keyof typeof ChargeInstallmentDetailsInstallmentPlanType;
