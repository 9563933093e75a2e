/*
 * Reuses the onboarding status actions, so RESTART_ONBOARDING is the one value here.
 */
import { OnboardingStatusActionRequired } from './onboardingStatusActionRequired';

export const BillOnboardingStatusActionRequired = OnboardingStatusActionRequired;
export type BillOnboardingStatusActionRequired = OnboardingStatusActionRequired;
