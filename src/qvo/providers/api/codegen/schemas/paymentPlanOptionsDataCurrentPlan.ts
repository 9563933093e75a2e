/**
 * Includes NO_CREDIT_LINE_PIF, which the set-plan request cannot send back as its type.
 */
export const PaymentPlanOptionsDataCurrentPlan = Object.freeze({
  SPLIT_RENT: 'SPLIT_RENT',
  PAY_IN_FULL: 'PAY_IN_FULL',
  NO_CREDIT_LINE_PIF: 'NO_CREDIT_LINE_PIF',
});
export type PaymentPlanOptionsDataCurrentPlan = keyof typeof PaymentPlanOptionsDataCurrentPlan;
