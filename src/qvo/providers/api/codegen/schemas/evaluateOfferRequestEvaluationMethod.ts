/**
 * Narrower than the risk offer's methods, which also include SOFT_CREDIT_CHECK.
 */
export const EvaluateOfferRequestEvaluationMethod = Object.freeze({
  CFU: 'CFU',
  PIF: 'PIF',
});
export type EvaluateOfferRequestEvaluationMethod =
  keyof typeof EvaluateOfferRequestEvaluationMethod;
