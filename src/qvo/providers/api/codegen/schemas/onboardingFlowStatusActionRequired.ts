/*
 * Flow statuses and onboarding statuses share one action list, so comparisons hold across both.
 */
import { OnboardingStatusActionRequired } from './onboardingStatusActionRequired';

export const OnboardingFlowStatusActionRequired = OnboardingStatusActionRequired;
export type OnboardingFlowStatusActionRequired = OnboardingStatusActionRequired;
