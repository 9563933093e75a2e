/**
 * Two other action-required names alias this object and follow its edits.
 */
export const OnboardingStatusActionRequired = Object.freeze({
  RESTART_ONBOARDING: 'RESTART_ONBOARDING',
});
export type OnboardingStatusActionRequired = keyof typeof OnboardingStatusActionRequired;
