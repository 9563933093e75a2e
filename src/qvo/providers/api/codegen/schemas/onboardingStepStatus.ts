/**
 * NEEDS_CONFIRMATION sits apart from COMPLETE, so testing for not PENDING is insufficient.
 */
export const OnboardingStepStatus = Object.freeze({
  NOT_STARTED: 'NOT_STARTED',
  PENDING: 'PENDING',
  NEEDS_CONFIRMATION: 'NEEDS_CONFIRMATION',
  COMPLETE: 'COMPLETE',
});
export type OnboardingStepStatus = keyof typeof OnboardingStepStatus;
