/**
 * Adds SOFT_CREDIT_CHECK to the methods that an evaluate request accepts.
 */
export const RiskOfferEvaluationMethod = Object.freeze({
  CFU: 'CFU',
  SOFT_CREDIT_CHECK: 'SOFT_CREDIT_CHECK',
  PIF: 'PIF',
});
export type RiskOfferEvaluationMethod = keyof typeof RiskOfferEvaluationMethod;
