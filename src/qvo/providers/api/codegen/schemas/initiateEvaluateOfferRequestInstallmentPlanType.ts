/**
 * Lacks the '3M' and '6M' plans that a payment status can report.
 */
export const InitiateEvaluateOfferRequestInstallmentPlanType = Object.freeze({
  FULL: 'FULL',
  SPLIT_2: 'SPLIT_2',
});
export type InitiateEvaluateOfferRequestInstallmentPlanType =
  keyof typeof InitiateEvaluateOfferRequestInstallmentPlanType;
