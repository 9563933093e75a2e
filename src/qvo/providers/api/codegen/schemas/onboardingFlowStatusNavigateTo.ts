/**
 * Names destinations, not routes, so a consumer maps each one. DENIED and DENIED_BLOCKED are
 * separate, as are the verifications.
 */
export const OnboardingFlowStatusNavigateTo = Object.freeze({
  DENIED: 'DENIED',
  DENIED_BLOCKED: 'DENIED_BLOCKED',
  DOCUMENT_VERIFICATION: 'DOCUMENT_VERIFICATION',
  FROZEN_CREDIT: 'FROZEN_CREDIT',
  INCOME_VERIFICATION: 'INCOME_VERIFICATION',
  P2P_NOT_AVAILABLE: 'P2P_NOT_AVAILABLE',
});
export type OnboardingFlowStatusNavigateTo = keyof typeof OnboardingFlowStatusNavigateTo;
