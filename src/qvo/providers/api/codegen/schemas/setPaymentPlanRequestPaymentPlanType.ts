/**
 * Leaves out NO_CREDIT_LINE_PIF, which can be reported as a current plan.
 */
export const SetPaymentPlanRequestPaymentPlanType = Object.freeze({
  SPLIT_RENT: 'SPLIT_RENT',
  PAY_IN_FULL: 'PAY_IN_FULL',
});
export type SetPaymentPlanRequestPaymentPlanType =
  keyof typeof SetPaymentPlanRequestPaymentPlanType;
