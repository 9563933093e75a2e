/*
 * A flow step moves through the same statuses as an onboarding step.
 */
import { OnboardingStepStatus } from './onboardingStepStatus';

export const OnboardingFlowStepStatus = OnboardingStepStatus;
export type OnboardingFlowStepStatus = OnboardingStepStatus;
